import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from './vehiclesSlice';

/** The default vehicle in the format of the vehicle catalogue's requests. */
export function getAcesVehicle() {
  const vehicle = getDefaultVehicle(getState());
  const { makeId, modelId, vehicleTypeId } = vehicle?.acesVehicleAttributes ?? {};
  return { year: Number(vehicle?.year) || undefined, makeId, modelId, vehicleTypeId };
}
