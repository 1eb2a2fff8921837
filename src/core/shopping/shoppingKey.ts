import { getToday } from '@/core/days';
import { getDefaultVehicle, type VehiclesState } from '@/features/garage/state/vehiclesSlice';
import { getStoreId, type StoresState } from '@/features/stores/state/storesSlice';

interface Root {
  vehicles: VehiclesState;
  stores: StoresState;
}

/**
 * The vehicle, the store and the day. Fitment, prices, stock and delivery days depend on them, so their queries have this
 * in the key. The vehicle needs both ids: sub-models can share the catalogue's id, and a corrected VIN keeps the garage's.
 */
export function getShoppingKey(state: Root): string {
  const vehicle = getDefaultVehicle(state);
  return [vehicle?.vehicleId, vehicle?.catalogVehicleId, getStoreId(state), getToday()].join('|');
}
