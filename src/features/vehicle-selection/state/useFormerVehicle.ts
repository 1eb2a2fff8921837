import { useState } from 'react';
import { getState } from '@/core/store/storeAccess';
import { chooseVehicle, getLastChoice, shopWithoutVehicle } from '@/features/garage/state/chooseVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { appNavigationContainerRef } from '@/navigation/navigationRef';

const WAYS_TO_ADD = ['YMMEModal', 'YMMEAcesModal', 'LicensePlateLookupModal', 'AddVinManuallyModal'];

/**
 * Whoever closes the screen while a vehicle is being added has called it off. The back end has it by then, and has chosen
 * it, so the customer gets the vehicle back that they had before, or have chosen since. Tells whether that was so.
 */
export function useFormerVehicle(): () => boolean {
  const [before] = useState(() => ({ vehicle: getDefaultVehicle(getState()), choice: getLastChoice() }));
  return () => {
    const routes = appNavigationContainerRef.getRootState()?.routes ?? [];
    if (routes.some(({ name }) => WAYS_TO_ADD.includes(name))) return false;
    const choice = getLastChoice();
    const { vehicle } = choice && choice !== before.choice ? choice : before;
    void (vehicle ? chooseVehicle(vehicle) : shopWithoutVehicle());
    return true;
  };
}
