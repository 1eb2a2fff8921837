import { dispatch, getState } from '@/core/store/storeAccess';
import { getDefaultVehicle, setVehicleState } from './vehiclesSlice';

/**
 * Runs a read that may bring another default vehicle, chosen on another phone. The customer is told of such a change,
 * because other parts fit now.
 */
export async function showVehicleChange(reading: Promise<unknown>): Promise<void> {
  const before = getDefaultVehicle(getState());
  await reading;
  const newVehicle = getDefaultVehicle(getState());
  if (before && newVehicle && before.vehicleId !== newVehicle.vehicleId)
    dispatch(setVehicleState({ showVehicleSnack: true }));
}
