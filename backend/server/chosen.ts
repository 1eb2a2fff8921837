import type { Context } from 'hono';
import type { Store, Vehicle } from '../world/types';
import { findByChoices } from '../world/vehicles/catalogueIds';
import { findVehicle } from '../world/vehicles/vehicles';
import type { RetailerEnv } from './context';
import { belongingsOf } from './sessions';

/**
 * The vehicle that a request names by its catalogue id; "" and "0" name none.
 * A request that can't name one goes by what the customer has chosen.
 */
export const chosenVehicle = (c: Context<RetailerEnv>, named?: string): Vehicle | undefined => {
  if (named !== undefined) return findVehicle(named);
  const { garage, preferredVehicleId } = belongingsOf(c.var.session);
  return findVehicle(garage.find(({ vehicleId }) => vehicleId === preferredVehicleId)?.catalogVehicleId);
};

/** Likewise the store. Its number comes as a text or as a number. */
export const chosenStore = (c: Context<RetailerEnv>, named?: string | number): Store | undefined => {
  const number = Number(named ?? belongingsOf(c.var.session).storeNumber);
  return c.var.state.world.stores.find(({ storeNumber }) => Number(storeNumber) === number);
};

export interface BaseVehicle {
  year?: number;
  modelId?: number;
}

/** The vehicle catalogue names vehicles without their engine. The customer's own one has it. */
export const chosenBaseVehicle = (c: Context<RetailerEnv>, { year, modelId }: BaseVehicle) => {
  if (!year || !modelId) return undefined;
  const own = chosenVehicle(c);
  const isOwn = own?.year === year && own.generation.model.modelId === modelId;
  return isOwn ? own : findByChoices(year, modelId);
};
