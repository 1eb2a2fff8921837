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
  /** As the decoder calls it, and as the garage does. */
  matchName?: string;
  vehicleName?: string;
}

/**
 * Makes a vehicle that a VIN or a licence plate led to the one that the customer shops for. Gives nothing when that has
 * failed.
 */
export async function saveFoundVehicle(match: VehicleMatch, details: Details): Promise<FoundVehicle | null> {
  const hadVehicle = !!getDefaultVehicle(getState());
  const track = (vehicle: Omit<AddVehicleEvent, keyof Details | 'vehicleAddLocation'>) =>
    trackEvent('add_vehicle', {
      ...details,
      ...vehicle,
      vehicleAddLocation: hadVehicle ? 'Change Vehicle Modal' : 'Add Vehicle Modal',
    });

  if (isAcesVinLicensePlateData(match)) {
    // The decoder of the vehicle catalogue has saved it already, but that of another time may not have.
    if (!isAces()) return null;
    const { year, make, model, engine, vehicleId, vehicleName } = match;
    track(createVehicleData({ year, make, model, engineCylinder: engine, vehicleId }));
    await withTimeout(fetchUserHeaderDetailsData()).catch(() => {});
    // It never says that it has failed. The app must not go on with the vehicle from before.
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
