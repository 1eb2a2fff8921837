import { createVehicleData } from '@/analytics/payloads/vehicleData';
import type { ScreenInfo } from '@/analytics/reporting/screenState';
import { reportServiceCall, trackServiceCall } from '@/analytics/reporting/serviceCalls';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { STORAGE_KEYS } from '@/core/constants';
import { getItem, removeItem } from '@/core/storage/storage';
import type { VehiclesState } from '@/features/garage/state/vehiclesSlice';

interface SaveOptions {
  /** The choices, for analytics. */
  choices: object;
  add: () => Promise<VehiclesState | null>;
  /** The screen from which the picker was opened, if the event needs it. */
  openedFrom?: ScreenInfo;
}

/** Saves a vehicle from either picker. Rejects after a failure. Analytics depends on the order of the events. */
export async function saveYmmeVehicle({ choices, add, openedFrom }: SaveOptions): Promise<VehiclesState> {
  const location = await getItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);
  trackServiceCall('ymme_save_new', 'started');
  const garage = await reportServiceCall('ymme_add_vehicle', add);
  if (!garage) throw new Error('Failed to add vehicle');
  trackServiceCall('ymme_save_new', 'successful', choices);

  const page = openedFrom && {
    pageName: openedFrom.pageName,
    pageType: openedFrom.pageType,
    siteSection: openedFrom.siteSection,
  };
  const vehicle = {
    vehicleAddType: 'YMME',
    ...createVehicleData(garage.defaultVehicle),
    vehicle_interaction_location: location ?? null,
  } as const;
  trackEvent('add_vehicle', { ...page, ...vehicle }, !page);
  void removeItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION);
  return garage;
}
