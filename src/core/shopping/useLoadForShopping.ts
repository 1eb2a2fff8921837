import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { LOADING_TAGS } from '@/core/constants';
import { latestOnly } from '@/core/latestOnly';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { getShoppingKey } from './shoppingKey';
import { useIsShoppingUnknown } from './useIsShoppingUnknown';

/** False once a newer load has begun, or the customer has chosen another vehicle or store. */
type IsCurrent = () => boolean;

/**
 * Loads what depends on the vehicle and the store, and again when one of them has changed: at once while the screen is
 * on top, else when it comes back there. Nothing is asked while a sign-out runs. `load` drops its answer when `isCurrent`
 * says no. Returns the same load, for "Try again" and pull to refresh. A screen that opens with its content says in
 * `openedFor` which shopping key that is for.
 */
export function useLoadForShopping(
  load: (isCurrent: IsCurrent) => Promise<void>,
  openedFor?: string,
): () => Promise<void> {
  const key = useAppSelector(getShoppingKey);
  const isSigningOut = useIsLoading(LOADING_TAGS.SIGN_OUT);
  const isUnknown = useIsShoppingUnknown();
  const loadedKey = useRef(openedFor);
  const [startRun] = useState(latestOnly);
  const runLoad = useRef(load);
  useEffect(() => {
    runLoad.current = load;
  });

  const start = useCallback(async () => {
    const isLatest = startRun();
    const startKey = getShoppingKey(getState());
    const isCurrent = () => isLatest() && getShoppingKey(getState()) === startKey;
    loadedKey.current = startKey;
    await runLoad.current(isCurrent);
    // Its answer was dropped. The customer may come back to the same vehicle and store.
    if (isLatest() && !isCurrent()) loadedKey.current = undefined;
  }, [startRun]);

  useFocusEffect(
    useCallback(() => {
      // What the start has loaded without store and vehicle loads once more for both, not for each.
      const isWaiting = isSigningOut || (isUnknown && loadedKey.current !== undefined);
      if (!isWaiting && loadedKey.current !== key) void start();
    }, [isSigningOut, isUnknown, key, start]),
  );

  return start;
}
