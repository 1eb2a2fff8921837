import { TRY_AGAIN_LATER } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import type { GarageVehicle } from './vehicleRecords';
import { findVehicle } from './vehiclesSlice';

/** Why a vehicle couldn't be changed, once the garage has been read again: another phone may have taken it out. */
export const explainFailure = ({ vehicleId }: GarageVehicle, otherwise = TRY_AGAIN_LATER): string =>
  findVehicle(getState(), vehicleId) ? otherwise : 'This vehicle is no longer in your garage.';
