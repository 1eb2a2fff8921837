import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { z } from 'zod';
import type { Store, Vehicle } from '../world/types';
import { findByChoices } from '../world/vehicles/catalogueIds';
import { findVehicle } from '../world/vehicles/vehicles';
import type { RetailerEnv } from './context';
import { shoppingDataOf } from './sessions';

/** A vehicle of the customer's garage. */
export const ownVehicle = (c: Context<RetailerEnv>, id?: string) =>
  shoppingDataOf(c.var.session).garage.find(({ vehicleId }) => vehicleId === id);

/**
 * The vehicle that a request is for. The request names it by its catalogue id, where "" and "0" mean none.
 * Some requests have no field for it. They use the vehicle that is chosen on this phone, which the cookies tell: on
 * another phone, the customer may have chosen another one.
 */
export const chosenVehicle = (c: Context<RetailerEnv>, requestedId?: string): Vehicle | undefined => {
  if (requestedId !== undefined) return findVehicle(requestedId);
  const preferredId = getCookie(c, 'preferredVehicleId');
  // The app sends both cookies, but no `preferredVehicleId` for a customer who shops without a vehicle.
  if (!preferredId && getCookie(c, 'userVehicleCount')) return undefined;
  const vehicle =
    ownVehicle(c, preferredId) ?? ownVehicle(c, shoppingDataOf(c.var.session).preferredVehicleId);
  return findVehicle(vehicle?.catalogVehicleId);
};

/** The store that a request is for: the named one, or else the customer's own. */
export const chosenStore = (
  c: Context<RetailerEnv>,
  requestedNumber?: string | number,
): Store | undefined => {
  const number = Number(requestedNumber ?? shoppingDataOf(c.var.session).storeNumber);
  return c.var.state.world.stores.find(({ storeNumber }) => Number(storeNumber) === number);
};

/** How requests to the vehicle catalogue name a vehicle. Only a product page also sends the engine. */
export const baseVehicle = z.object({
  year: z.coerce.number().optional(),
  modelId: z.coerce.number().optional(),
  vehicleQuestions: z.string().optional(),
});

/**
 * Without an engine in the request, the customer's own vehicle is used if year and model match: its engine is known.
 */
export const chosenBaseVehicle = (
  c: Context<RetailerEnv>,
  { year, modelId, vehicleQuestions = '' }: z.infer<typeof baseVehicle>,
) => {
  if (!year || !modelId) return undefined;
  const engine = /engineVinId:(\d+)/.exec(vehicleQuestions);
  if (engine) return findByChoices(year, modelId, { engineVinId: Number(engine[1]) });
  const vehicle = chosenVehicle(c);
  const isOwn = vehicle?.year === year && vehicle.generation.model.modelId === modelId;
  return isOwn ? vehicle : findByChoices(year, modelId);
};
