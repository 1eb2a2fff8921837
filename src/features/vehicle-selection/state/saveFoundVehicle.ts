import type { VehicleEvents } from '@/analytics/events/vehicleEvents';
import { createVehicleData } from '@/analytics/payloads/vehicleData';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { isAces } from '@/core/configuration/isAces';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { dispatch, getState } from '@/core/store/storeAccess';
import { withTimeout } from '@/core/withTimeout';
import { isAcesVinLicensePlateData } from '@/features/garage/api/vehicleMappers';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import {
  getDefaultVehicle,
  hasFetchedOtherVehicles,
  initialState,
  setVehicleState,
} from '@/features/garage/state/vehiclesSlice';
import { addVehicleToAccount } from '../api/identificationApi';
import type { VehicleMatch } from '../api/vinApi';

type AddVehicleEvent = VehicleEvents['add_vehicle'];
type Details = Omit<
  AddVehicleEvent,
  'vehicleYear' | 'vehicleMake' | 'vehicleModel' | 'vehicleEngine' | 'vehicleId' | 'vehicleAddLocation'
>;

export interface FoundVehicle {
  /** The decoder's name for the vehicle. `vehicleName` is the garage's name. */
  matchName?: string;
  vehicleName?: string;
}

/** Makes a vehicle found by VIN or license plate the default one. Null after a failure. */
export async function saveFoundVehicle(match: VehicleMatch, details: Details): Promise<FoundVehicle | null> {
  const hadVehicle = !!getDefaultVehicle(getState());
  const track = (vehicle: Omit<AddVehicleEvent, keyof Details | 'vehicleAddLocation'>) =>
    trackEvent('add_vehicle', {
      ...details,
      ...vehicle,
      vehicleAddLocation: hadVehicle ? 'Change Vehicle Modal' : 'Add Vehicle Modal',
    });

  if (isAcesVinLicensePlateData(match)) {
    // The newer decoder has already saved the vehicle. If the back end was switched meanwhile, the vehicle may be
    // missing there.
    if (!isAces()) return null;
    const { year, make, model, engine, vehicleId, vehicleName } = match;
    track(createVehicleData({ year, make, model, engineCylinder: engine, vehicleId }));
    await withTimeout(fetchUserHeaderDetailsData()).catch(() => {});
    // `fetchUserHeaderDetailsData` never rejects. If it has failed, the previous vehicle must not stay the default one.
    if (getDefaultVehicle(getState())?.vehicleId !== vehicleId) {
      dispatch(setVehicleState(initialState));
      await dispatch(fetchVehiclesThunk(false));
    }
    return hasFetchedOtherVehicles(getState()) ? { matchName: vehicleName, vehicleName } : null;
  }

  const garage = await addVehicleToAccount(match.vehicleId);
  if (!garage) return null;
  dispatch(setVehicleState(garage));
  track(createVehicleData({ ...garage.defaultVehicle, vehicleId: match.vehicleId }));
  return { matchName: match.vehicleDisplayName, vehicleName: garage.defaultVehicle?.vehicleName };
}
