import { createVehicleData } from '@/analytics/payloads/vehicleData';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { isAces } from '@/core/configuration/isAces';
import { STORAGE_KEYS } from '@/core/constants';
import { getItem, removeItem } from '@/core/storage/storage';
import { dispatch } from '@/core/store/storeAccess';
import { addAcesVehicleToAccount } from '@/features/garage/api/vehicleApi';
import { isAcesVinLicensePlateData } from '@/features/garage/api/vehicleMappers';
import { setVehicleState, type VehiclesState } from '@/features/garage/state/vehiclesSlice';
import { addVehicleToAccount } from '@/features/vehicle-selection/api/identificationApi';
import type { VehicleMatch } from '@/features/vehicle-selection/api/vinApi';

function save(match: VehicleMatch): Promise<VehiclesState | null> | null {
  if (!isAcesVinLicensePlateData(match)) return addVehicleToAccount(match.vehicleId);
  // Only the newer back end knows this vehicle.
  return isAces() ? addAcesVehicleToAccount({ vehicleInfo: match }) : null;
}

/** Makes the vehicle of a scanned VIN the default one. False after a failure. */
export async function addScannedVehicle(match: VehicleMatch): Promise<boolean> {
  const garage = await save(match);
  const location = await getItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);
  await removeItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);
  if (!garage) return false;
  dispatch(setVehicleState(garage));
  trackEvent('add_vehicle', {
    vehicleAddType: 'VIN SCAN',
    ...createVehicleData(garage.defaultVehicle),
    vehicle_interaction_location: location,
  });
  return true;
}
