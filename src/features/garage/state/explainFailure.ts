import { TRY_AGAIN_LATER } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import type { GarageVehicle } from './vehicleRecords';
import { findVehicle } from './vehiclesSlice';

export const NOT_IN_GARAGE = 'This vehicle is no longer in your garage.';

/** Why a vehicle couldn't be chosen, once the garage has been read again: another phone may have taken it out. */
export const explainFailure = (
  { vehicleId }: Pick<GarageVehicle, 'vehicleId'>,
  otherwise = TRY_AGAIN_LATER,
): string => (findVehicle(getState(), vehicleId) ? otherwise : NOT_IN_GARAGE);
