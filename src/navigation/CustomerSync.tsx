import { useEffect, useRef } from 'react';
import { fetchMissingUserData, fetchAllUserData } from '@/core/session/sessionApi';
import { profileIdSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { showVehicleChange } from '@/features/garage/state/showVehicleChange';
import { addAppStateListener } from '@/platform/app-state';
import { onReconnect } from '@/platform/network-state/onReconnect';
import { closeCustomerScreens } from './closeCustomerScreens';
import { appNavigationContainerRef } from './navigationRef';

/**
 * Closes the former customer's screens after a sign-out. Reads the customer's data again if it is incomplete, and when
 * the app comes back or reconnects, as another phone may have changed it.
 */
export function CustomerSync() {
  const profileId = useAppSelector(profileIdSelector);
  const lastProfileId = useRef(profileId);
  useEffect(() => {
    if (lastProfileId.current && lastProfileId.current !== profileId) closeCustomerScreens();
    lastProfileId.current = profileId;
  }, [profileId]);

  useEffect(() => {
    const readAgain = () => void showVehicleChange(fetchAllUserData());
    const stops = [
      // After a start on a bad network, the store and the vehicle may be missing.
      appNavigationContainerRef.addListener('state', () => void fetchMissingUserData()),
      addAppStateListener((state) => {
        if (state === 'active') readAgain();
      }),
      onReconnect(readAgain),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
  return null;
}
