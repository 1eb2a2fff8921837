import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { dispatch, getState } from '@/core/store/storeAccess';
import { removeDefaultVehicle, updatePreferredVehicle } from '../api/vehicleApi';
import { explainFailure } from './explainFailure';
import type { GarageVehicle } from './vehicleRecords';
import { getDefaultVehicle, setVehicleState } from './vehiclesSlice';

/** What the customer has pressed last: another object each time, and null for none. */
let lastChoice: { vehicle: GarageVehicle | null } | undefined;
export const getLastChoice = () => lastChoice;
/** Who has just added a vehicle has chosen it, too. */
export const countAddedAsChoice = (): void => {
  lastChoice = { vehicle: getDefaultVehicle(getState()) };
};

/**
 * The customer chooses the vehicle that they shop for, and reads that they now do, or why not. Resolves to whether it was
 * done. `otherwise` is said of a failure that nothing explains.
 */
export async function chooseVehicle(vehicle: GarageVehicle, otherwise?: string): Promise<boolean> {
  lastChoice = { vehicle };
  const garage = await updatePreferredVehicle(vehicle);
  if (garage) dispatch(setVehicleState({ ...garage, showVehicleSnack: true }));
  else void awaitAlert('Kestrova', explainFailure(vehicle, otherwise));
  return !!garage;
}

/** The customer goes on without a vehicle, and keeps those in the garage. */
export async function shopWithoutVehicle(): Promise<void> {
  lastChoice = { vehicle: null };
  const garage = await removeDefaultVehicle();
  if (garage) dispatch(setVehicleState({ ...garage, defaultVehicle: null }));
  else void awaitAlert('Kestrova', TRY_AGAIN_LATER);
}

/**
 * The customer goes on with the vehicle that they shop for, or without one, where the back end has chosen another by itself.
 * They have seen nothing of that, and read nothing of it.
 */
export async function keepVehicle(vehicle: GarageVehicle | null): Promise<void> {
  const garage = await (vehicle ? updatePreferredVehicle(vehicle) : removeDefaultVehicle());
  if (garage) dispatch(setVehicleState(garage));
}
