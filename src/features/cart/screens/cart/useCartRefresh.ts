import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { LOADING_TAGS } from '@/core/constants';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingSelector } from '@/core/store/loading';
import { dispatch, getState } from '@/core/store/storeAccess';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getAddress } from '@/features/stores/state/storesSlice';
import { NavigationHistory } from '@/navigation/navigationHistory';
import { useOnReturn } from '@/navigation/useOnReturn';
import { addAppStateListener } from '@/platform/app-state';
import { refreshCartThunk } from '../../state/cartThunks';
import { failedAdds } from '../../state/failedAdds';
import { flushLineChanges } from '../../state/lineChanges';

/** A return from these screens needs no refresh: they change nothing, or they have read the cart themselves. */
const screensWithoutRefresh = [
  'ChangeOrderTypeBottomSheet',
  'SpendToEarnBottomSheet',
  'SavedForLater',
  'SFLGuestUserBottomSheet',
  'PayPalModal',
  'StoreSearch',
];

const isSigningIn = () =>
  [LOADING_TAGS.LOGGING_IN, LOADING_TAGS.SIGNING_UP].some((tag) => getLoadingSelector(getState(), tag));

async function refresh(force?: boolean) {
  if (isSigningIn()) return;
  const before = getState().cart.fullCartData;
  await dispatch(refreshCartThunk(force));
  if (getState().cart.fullCartData !== before) failedAdds.forgetAll();
}

/**
 * Reads the cart again for another customer, store or vehicle, and when the customer comes back to it. Sends pending
 * changes as soon as the customer leaves it.
 */
export function useCartRefresh() {
  const email = useAppSelector((state) => customerInfoSelector(state).email);
  const storeAddress = useAppSelector(getAddress);
  const vehicleId = useAppSelector((state) => getDefaultVehicle(state)?.vehicleId);

  const hasRead = useRef(false);
  useEffect(() => {
    // While the profile loads, these values only become known. The cart itself doesn't change.
    const isProfileLoading = getLoadingSelector(getState(), LOADING_TAGS.GET_PROFILE_DETAILS);
    if (!hasRead.current || !isProfileLoading) void refresh(getState().cart.fullCartData ? undefined : true);
    hasRead.current = true;
  }, [email, storeAddress, vehicleId]);

  const refreshOnReturn = () => {
    const cameFrom = NavigationHistory.getCurrentScreen() ?? '';
    if (!screensWithoutRefresh.includes(cameFrom)) void refresh(true);
  };
  useOnReturn(refreshOnReturn, { fromApps: false });

  useFocusEffect(
    useCallback(() => {
      const stopListening = addAppStateListener((state) => {
        if (state === 'active') void refresh();
        else void flushLineChanges();
      });
      return () => {
        stopListening();
        void flushLineChanges();
      };
    }, []),
  );

  return refresh;
}
