import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useAppState } from '@/platform/app-state/useAppState';

/** Each time the customer comes back to the screen, from another one or from another app. */
export function useOnReturn(onReturn: () => void): void {
  const isFocused = useIsFocused();
  const isSeen = useAppState() === 'active' && isFocused;
  const wasSeen = useRef(false);
  const comeBack = useEffectEvent(onReturn);
  useEffect(() => {
    if (isSeen && wasSeen.current) comeBack();
    wasSeen.current ||= isSeen;
  }, [isSeen]);
}
