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

/** Whoever comes back from these has changed nothing, or it was read already. */
const besideTheCart = [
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
 * Keeps the cart as the back end has it: for another customer, store or vehicle, and when the customer comes back to it.
 * Whoever leaves it within a moment of a change has that change sent at once.
 */
export function useCartRefresh() {
  const email = useAppSelector((state) => customerInfoSelector(state).email);
  const storeAddress = useAppSelector(getAddress);
  const vehicleId = useAppSelector((state) => getDefaultVehicle(state)?.vehicleId);

  const hasAsked = useRef(false);
  useEffect(() => {
    // The start only learns who the customer is and what they have chosen: the cart is none the newer for it.
    const isLearning = getLoadingSelector(getState(), LOADING_TAGS.GET_PROFILE_DETAILS);
    if (!hasAsked.current || !isLearning) void refresh(getState().cart.fullCartData ? undefined : true);
    hasAsked.current = true;
  }, [email, storeAddress, vehicleId]);

  const readAgain = () => {
    const cameFrom = NavigationHistory.getCurrentScreen() ?? '';
    if (!besideTheCart.includes(cameFrom)) void refresh(true);
  };
  useOnReturn(readAgain, { fromApps: false });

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
