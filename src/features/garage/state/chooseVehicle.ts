import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { dispatch } from '@/core/store/storeAccess';
import { removeDefaultVehicle, updatePreferredVehicle } from '../api/vehicleApi';
import type { GarageVehicle } from './vehicleRecords';
import { setVehicleState } from './vehiclesSlice';

/** The customer chooses the vehicle that they shop for, and reads that they now do, or the failure. Resolves to whether they do. */
export async function chooseVehicle(vehicle: GarageVehicle, failure = TRY_AGAIN_LATER): Promise<boolean> {
  const garage = await updatePreferredVehicle(vehicle);
  if (garage) dispatch(setVehicleState({ ...garage, showVehicleSnack: true }));
  else void awaitAlert('Kestrova', failure);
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
