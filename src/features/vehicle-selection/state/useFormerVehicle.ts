import { useState } from 'react';
import { countAddedAsChoice } from '@/features/garage/state/chooseVehicle';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { noteVehicle } from './noteVehicle';

const getRouteKeys = () => appNavigationContainerRef.getRootState()?.routes.map(({ key }) => key) ?? [];

/**
 * Whoever closes the screen while a vehicle is being added has called it off, and gets the vehicle back that they had. Tells
 * whether that was so.
 */
export function useFormerVehicle(): () => boolean {
  const [giveBack] = useState(noteVehicle);
  const [ownKey] = useState(() => getRouteKeys().at(-1));
  return () => {
    if (ownKey && getRouteKeys().includes(ownKey)) {
      // One that was called off before may still be on its way.
      countAddedAsChoice();
      return false;
    }
    giveBack();
    return true;
  };
}
