import { dispatch, getState } from '@/core/store/storeAccess';
import { getDefaultVehicle, setVehicleState } from './vehiclesSlice';

/**
 * For whatever may learn that another phone has chosen another vehicle. What fits depends on it, so it never changes
 * without a word.
 */
export async function tellOfNewVehicle(reading: Promise<unknown>): Promise<void> {
  const before = getDefaultVehicle(getState());
  await reading;
  const now = getDefaultVehicle(getState());
  if (before && now && before.vehicleId !== now.vehicleId)
    dispatch(setVehicleState({ showVehicleSnack: true }));
}
