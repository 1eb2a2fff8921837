import { useEffect, useState } from 'react';
import { withTimeout, OPTIONAL_TIMEOUT_MS } from '@/core/withTimeout';
import { useAppState } from '@/platform/app-state/useAppState';
import { checkRewardsInWallet, type RewardsPassInfo } from './addToWallet';

/** Has the wallet looked through for the pass when the button shows, and whenever the customer comes back to the app. */
export function useCheckRewardsInWallet(rewardsPassInfo?: RewardsPassInfo) {
  const [isFetching, setIsFetching] = useState(false);
  const appState = useAppState();

  useEffect(() => {
    if (!rewardsPassInfo || appState !== 'active') return;
    const check = async () => {
      setIsFetching(true);
      // The button is there all the same: a wallet that doesn't say takes the pass once more.
      await withTimeout(checkRewardsInWallet(rewardsPassInfo), { timeoutMs: OPTIONAL_TIMEOUT_MS }).catch(
        () => {},
      );
      setIsFetching(false);
    };
    void check();
  }, [rewardsPassInfo, appState]);

  return { isFetching };
}
