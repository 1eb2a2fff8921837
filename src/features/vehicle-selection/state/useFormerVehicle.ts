import { useState } from 'react';
import { getState } from '@/core/store/storeAccess';
import { chooseVehicle, shopWithoutVehicle } from '@/features/garage/state/chooseVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { appNavigationContainerRef } from '@/navigation/navigationRef';

const WAYS_TO_ADD = ['YMMEModal', 'YMMEAcesModal', 'LicensePlateLookupModal', 'AddVinManuallyModal'];

/**
 * Whoever closes the screen while a vehicle is being added has called it off. The back end has it by then, and has chosen
 * it, so the customer gets the vehicle back that they had before. Tells whether that was so.
 */
export function useFormerVehicle(): () => boolean {
  const [former] = useState(() => getDefaultVehicle(getState()));
  return () => {
    const routes = appNavigationContainerRef.getRootState()?.routes ?? [];
    if (routes.some(({ name }) => WAYS_TO_ADD.includes(name))) return false;
    void (former ? chooseVehicle(former) : shopWithoutVehicle());
    return true;
  };
}
