import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { dispatch } from '@/core/store/storeAccess';
import { removeDefaultVehicle, updatePreferredVehicle } from '../api/vehicleApi';
import type { GarageVehicle } from './vehicleRecords';
import { setVehicleState } from './vehiclesSlice';

/** Makes a vehicle the default one, and tells the customer whether that has worked. Resolves to false after a failure. */
export async function chooseVehicle(vehicle: GarageVehicle, failure = TRY_AGAIN_LATER): Promise<boolean> {
  const garage = await updatePreferredVehicle(vehicle);
  if (garage) dispatch(setVehicleState({ ...garage, showVehicleSnack: true }));
  else void awaitAlert('Kestrova', failure);
  return !!garage;
}

/** Leaves the customer without a default vehicle. All vehicles stay in the garage. */
export async function shopWithoutVehicle(): Promise<void> {
  const garage = await removeDefaultVehicle();
  if (garage) dispatch(setVehicleState({ ...garage, defaultVehicle: null }));
  else void awaitAlert('Kestrova', TRY_AGAIN_LATER);
}

/** Restores the default vehicle (or none) after the back end has changed it without being asked. */
export async function restoreVehicle(vehicle: GarageVehicle | null): Promise<void> {
  const garage = await (vehicle ? updatePreferredVehicle(vehicle) : removeDefaultVehicle());
  if (garage) dispatch(setVehicleState(garage));
}
