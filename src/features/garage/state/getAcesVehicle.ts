import { getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from './vehiclesSlice';

/** The vehicle that the customer shops for, as the vehicle catalogue wants to be told of it. */
export function getAcesVehicle() {
  const vehicle = getDefaultVehicle(getState());
  const { makeId, modelId, vehicleTypeId } = vehicle?.acesVehicleAttributes ?? {};
  return { year: Number(vehicle?.year) || undefined, makeId, modelId, vehicleTypeId };
}
