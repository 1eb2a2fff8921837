import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { USER_TYPE } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import { fetchUserRewards } from './sessionApi';
import { customerInfoSelector } from './userSlice';

/** After something that gives rewards back, or takes them. */
export function refreshRewards(): void {
  const { userType } = customerInfoSelector(getState());
  if (Number(userType) === USER_TYPE.TARNEX_LOYALTY_LINK_COMPLETED) void fetchUserRewards();
}

/**
 * For a screen that shows the rewards account: reads it again each time the customer comes back to it. An order or its
 * cancellation may have changed it meanwhile. Who comes back to the app gets everything anew, see `FollowCustomer`.
 */
export function useRewardsOnReturn(): void {
  const wasShown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasShown.current) refreshRewards();
      wasShown.current = true;
    }, []),
  );
}
