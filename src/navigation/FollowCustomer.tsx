import { useCallback, useEffect, useRef } from 'react';
import { useIsOpen } from '@/components/kv-mobile-components/hooks/useIsOpen';
import { LOADING_TAGS } from '@/core/constants';
import { completeUserData, fetchAllUserData } from '@/core/session/sessionApi';
import { profileIdSelector } from '@/core/session/userSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { tellOfNewVehicle } from '@/features/garage/state/tellOfNewVehicle';
import { keepStoreCurrent } from '@/features/stores/state/keepStoreCurrent';
import { addAppStateListener, getAppState } from '@/platform/app-state';
import { onNetworkReturn } from '@/platform/network-state/onNetworkReturn';
import { leaveOwnScreens } from './leaveOwnScreens';
import { appNavigationContainerRef } from './navigationRef';

const RETRY_MS = 10_000;

/**
 * One bad moment of the network at the start, too short to count as a lost one, mustn't leave the customer without their
 * store and vehicle: with each visit of a screen and every few seconds they are asked for again.
 */
function useCompleteUserData() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useIsOpen();
  const complete = useCallback(
    async function ask(): Promise<void> {
      clearTimeout(timer.current);
      const isMissing = getAppState() === 'active' && (await completeUserData());
      clearTimeout(timer.current);
      if (isMissing && isOpen()) timer.current = setTimeout(() => void ask(), RETRY_MS);
    },
    [isOpen],
  );

  const isReading = useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS);
  useEffect(() => {
    if (!isReading) void complete();
  }, [isReading, complete]);
  useEffect(() => () => clearTimeout(timer.current), []);
  return complete;
}

/**
 * Closes what belongs to a customer who is gone, and asks again for what the back end could not say of the present one, or
 * may say otherwise by now: whether their store is open, and what another phone has changed.
 */
export function FollowCustomer() {
  const profileId = useAppSelector(profileIdSelector);
  const last = useRef(profileId);
  useEffect(() => {
    if (last.current && last.current !== profileId) leaveOwnScreens();
    last.current = profileId;
  }, [profileId]);

  const complete = useCompleteUserData();
  useEffect(() => {
    const readAnew = () => void tellOfNewVehicle(fetchAllUserData()).then(complete);
    const visit = () => {
      void complete();
      void keepStoreCurrent();
    };
    const stops = [
      appNavigationContainerRef.addListener('state', visit),
      // Another phone of theirs may have changed the cart, the store or the garage meanwhile.
      addAppStateListener((state) => {
        if (state === 'active') readAnew();
      }),
      // What has failed without a network mustn't stay so, such as the cart.
      onNetworkReturn(readAnew),
    ];
    return () => stops.forEach((stop) => stop());
  }, [complete]);
  return null;
}
