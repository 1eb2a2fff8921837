import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { dispatch, getState } from '@/core/store/storeAccess';
import { removeDefaultVehicle, updatePreferredVehicle } from '../api/vehicleApi';
import type { GarageVehicle } from './vehicleRecords';
import { findVehicle, setVehicleState } from './vehiclesSlice';

export const NOT_IN_GARAGE = 'This vehicle is no longer in your garage.';

/** Why a vehicle couldn't be chosen, once the garage has been read again: another phone may have taken it out. */
const explainFailure = (
  { vehicleId }: Pick<GarageVehicle, 'vehicleId'>,
  otherwise = TRY_AGAIN_LATER,
): string => (findVehicle(getState(), vehicleId) ? otherwise : NOT_IN_GARAGE);

/**
 * The customer chooses the vehicle that they shop for, and reads that they now do, or why not. Resolves to whether it was
 * done. `otherwise` is said of a failure that nothing explains.
 */
export async function chooseVehicle(vehicle: GarageVehicle, otherwise?: string): Promise<boolean> {
  const garage = await updatePreferredVehicle(vehicle);
  if (garage) dispatch(setVehicleState({ ...garage, showVehicleSnack: true }));
  else void awaitAlert('Kestrova', explainFailure(vehicle, otherwise));
  return !!garage;
}

/** The customer goes on without a vehicle, and keeps those in the garage. */
export async function shopWithoutVehicle(): Promise<void> {
  const garage = await removeDefaultVehicle();
  if (garage) dispatch(setVehicleState({ ...garage, defaultVehicle: null }));
  else void awaitAlert('Kestrova', TRY_AGAIN_LATER);
}

/** Goes on with the vehicle that the customer shops for, or without one, after the back end has chosen another by itself. */
export async function keepVehicle(vehicle: GarageVehicle | null): Promise<void> {
  const garage = await (vehicle ? updatePreferredVehicle(vehicle) : removeDefaultVehicle());
  if (garage) dispatch(setVehicleState(garage));
}
