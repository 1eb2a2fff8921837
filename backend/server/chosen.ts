import type { Context } from 'hono';
import { getCookie } from 'hono/cookie';
import { z } from 'zod';
import type { Store, Vehicle } from '../world/types';
import { findByChoices } from '../world/vehicles/catalogueIds';
import { findVehicle } from '../world/vehicles/vehicles';
import type { RetailerEnv } from './context';
import { belongingsOf } from './sessions';

/** A vehicle of the customer's garage. */
export const ownVehicle = (c: Context<RetailerEnv>, id?: string) =>
  belongingsOf(c.var.session).garage.find(({ vehicleId }) => vehicleId === id);

/**
 * The vehicle that a request names by its catalogue id; "" and "0" name none.
 * A request that can't name one goes by what the customer has chosen: on this phone, whose cookies tell, since another
 * phone may have chosen another vehicle meanwhile.
 */
export const chosenVehicle = (c: Context<RetailerEnv>, named?: string): Vehicle | undefined => {
  if (named !== undefined) return findVehicle(named);
  const shown = getCookie(c, 'preferredVehicleId');
  // The app writes both, and leaves out the vehicle of those who shop without one.
  if (!shown && getCookie(c, 'userVehicleCount')) return undefined;
  const own = ownVehicle(c, shown) ?? ownVehicle(c, belongingsOf(c.var.session).preferredVehicleId);
  return findVehicle(own?.catalogVehicleId);
};

/** Likewise the store. Its number comes as a text or as a number. */
export const chosenStore = (c: Context<RetailerEnv>, named?: string | number): Store | undefined => {
  const number = Number(named ?? belongingsOf(c.var.session).storeNumber);
  return c.var.state.world.stores.find(({ storeNumber }) => Number(storeNumber) === number);
};

/** How the vehicle catalogue's requests name a vehicle. Only a product page also names its engine. */
export const baseVehicle = z.object({
  year: z.coerce.number().optional(),
  modelId: z.coerce.number().optional(),
  vehicleQuestions: z.string().optional(),
});

/** The customer's own vehicle has an engine, so it is taken when it can be the one. */
export const chosenBaseVehicle = (
  c: Context<RetailerEnv>,
  { year, modelId, vehicleQuestions = '' }: z.infer<typeof baseVehicle>,
) => {
  if (!year || !modelId) return undefined;
  const engine = /engineVinId:(\d+)/.exec(vehicleQuestions);
  if (engine) return findByChoices(year, modelId, { engineVinId: Number(engine[1]) });
  const own = chosenVehicle(c);
  const isOwn = own?.year === year && own.generation.model.modelId === modelId;
  return isOwn ? own : findByChoices(year, modelId);
};
