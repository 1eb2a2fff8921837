import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { LOADING_TAGS } from '@/core/constants';
import { latestOnly } from '@/core/latestOnly';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { getShoppingKey } from './shoppingKey';
import { useIsShoppingLoading } from './useIsShoppingLoading';

/** False after a newer load has started or the vehicle or the store has changed. */
type IsCurrent = () => boolean;

/**
 * Loads data that depends on the vehicle and the store, and loads it again when one of them changes. A covered screen waits
 * until it is on top again, and all screens wait during a sign-out. `load` must drop its answer if `isCurrent()` is false.
 * The result runs the same load, for "Try again" and pull to refresh. A screen that already has data when it opens passes
 * the shopping key of that data as `openedFor`.
 */
export function useLoadForShopping(
  load: (isCurrent: IsCurrent) => Promise<void>,
  openedFor?: string,
): () => Promise<void> {
  const key = useAppSelector(getShoppingKey);
  const isSigningOut = useIsLoading(LOADING_TAGS.SIGN_OUT);
  const isUnknown = useIsShoppingLoading();
  const loadedKey = useRef(openedFor);
  const [dropPrevious] = useState(latestOnly);
  const runLoad = useRef(load);
  useEffect(() => {
    runLoad.current = load;
  });

  const start = useCallback(async () => {
    const isLatest = dropPrevious();
    const startKey = getShoppingKey(getState());
    const isCurrent = () => isLatest() && getShoppingKey(getState()) === startKey;
    loadedKey.current = startKey;
    await runLoad.current(isCurrent);
    // The answer was dropped, so the same vehicle and store must load again if the customer goes back to them.
    if (isLatest() && !isCurrent()) loadedKey.current = undefined;
  }, [dropPrevious]);

  useFocusEffect(
    useCallback(() => {
      // Wait at the start of the app until both are known. This prevents one load for the store and another for the vehicle.
      const isWaiting = isSigningOut || (isUnknown && loadedKey.current !== undefined);
      if (!isWaiting && loadedKey.current !== key) void start();
    }, [isSigningOut, isUnknown, key, start]),
  );

  return start;
}
