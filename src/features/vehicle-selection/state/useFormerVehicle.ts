import { useState } from 'react';
import { countAddedAsChoice } from '@/features/garage/state/chooseVehicle';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { noteVehicle } from './noteVehicle';

const WAYS_TO_ADD = ['YMMEModal', 'YMMEAcesModal', 'LicensePlateLookupModal', 'AddVinManuallyModal'];

const getOpenWays = () =>
  (appNavigationContainerRef.getRootState()?.routes ?? []).filter(({ name }) => WAYS_TO_ADD.includes(name));

/** Who has called one vehicle off may be adding another, which then counts. */
function whenNoneIsAdded(action: () => void): void {
  if (getOpenWays().length === 0) {
    action();
    return;
  }
  const stopListening = appNavigationContainerRef.addListener('state', () => {
    if (getOpenWays().length > 0) return;
    stopListening();
    action();
  });
}

/**
 * Whoever closes the screen while a vehicle is being added has called it off, and gets the vehicle back that they had. Tells
 * whether that was so.
 */
export function useFormerVehicle(): () => boolean {
  const [giveBack] = useState(noteVehicle);
  const [ownKey] = useState(() => getOpenWays().at(-1)?.key);
  return () => {
    if (getOpenWays().some(({ key }) => key === ownKey)) {
      countAddedAsChoice();
      return false;
    }
    whenNoneIsAdded(giveBack);
    return true;
  };
}
