import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { refreshRewards } from './rewardsAccount';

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
