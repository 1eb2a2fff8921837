import { useEffect, useState } from 'react';
import { addAppStateListener, getAppState } from '@/platform/app-state';
import { checkRewardsInWallet, type RewardsPassInfo } from './addToWallet';

/** Has the wallet looked through for the pass when the button shows, and whenever the customer comes back to the app. */
export function useCheckRewardsInWallet(rewardsPassInfo?: RewardsPassInfo) {
  const [isFetching, setIsFetching] = useState(false);
  const [appState, setAppState] = useState(getAppState);
  useEffect(() => addAppStateListener(setAppState), []);

  useEffect(() => {
    if (!rewardsPassInfo || appState !== 'active') return;
    const check = async () => {
      setIsFetching(true);
      await checkRewardsInWallet(rewardsPassInfo).catch(() => {});
      setIsFetching(false);
    };
    void check();
  }, [rewardsPassInfo, appState]);

  return { isFetching };
}
