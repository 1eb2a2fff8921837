import { useState } from 'react';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { noteVehicle } from './noteVehicle';

const WAYS_TO_ADD = ['YMMEModal', 'YMMEAcesModal', 'LicensePlateLookupModal', 'AddVinManuallyModal'];

/**
 * Whoever closes the screen while a vehicle is being added has called it off, and gets the vehicle back that they had. Tells
 * whether that was so.
 */
export function useFormerVehicle(): () => boolean {
  const [giveBack] = useState(noteVehicle);
  return () => {
    const routes = appNavigationContainerRef.getRootState()?.routes ?? [];
    if (routes.some(({ name }) => WAYS_TO_ADD.includes(name))) return false;
    giveBack();
    return true;
  };
}
