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
 * Closes what belongs to a customer who is gone, and asks again for what the back end could not say of the present one, or
 * another phone may have changed.
 */
export function CustomerSync() {
  const profileId = useAppSelector(profileIdSelector);
  const last = useRef(profileId);
  useEffect(() => {
    if (last.current && last.current !== profileId) closeCustomerScreens();
    last.current = profileId;
  }, [profileId]);

  useEffect(() => {
    const readAgain = () => void showVehicleChange(fetchAllUserData());
    const stops = [
      // A start on a bad network may have left the customer without their store and vehicle.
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
