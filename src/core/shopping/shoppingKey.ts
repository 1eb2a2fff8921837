import { getToday } from '@/core/days';
import { getDefaultVehicle, type VehiclesState } from '@/features/garage/state/vehiclesSlice';
import { getStoreId, type StoresState } from '@/features/stores/state/storesSlice';

interface Root {
  vehicles: VehiclesState;
  stores: StoresState;
}

/**
 * What fitment, prices, stock and days of delivery were loaded for: the vehicle, the store and the day, as an app may stay
 * open for a week. A vehicle needs both of its ids, as two sub-models can share the catalogue's, and a corrected VIN keeps
 * the garage's. Queries that depend on them have this in their key.
 */
export function getShoppingKey(state: Root): string {
  const vehicle = getDefaultVehicle(state);
  return [vehicle?.vehicleId, vehicle?.catalogVehicleId, getStoreId(state), getToday()].join('|');
}
