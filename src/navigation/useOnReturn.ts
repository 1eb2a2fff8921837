import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getAppState } from '@/platform/app-state';
import { useAppState } from '@/platform/app-state/useAppState';

/** Whether the customer looks at the screen, and not at another one or at another app. */
export const isSeen = (navigation: { isFocused: () => boolean }): boolean =>
  navigation.isFocused() && getAppState() === 'active';

/** Each time the customer comes back to the screen, from another one or from another app. */
export function useOnReturn(onReturn: () => void): void {
  const isFocused = useIsFocused();
  const isThere = useAppState() === 'active' && isFocused;
  const isNew = useRef(true);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    // Who left before the screen was drawn comes back to it, too.
    if (isThere && !isNew.current) comeBack();
    isNew.current = false;
  }, [isThere]);
}
