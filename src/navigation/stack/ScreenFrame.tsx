import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ignoreSecondTap } from '@/platform/double-tap/doubleTap';
import type { ScreenFrameProps } from './ScreenFrameProps';

/** A phone's screen reader finds a place in the newest screen by itself. */
export function ScreenFrame({ children }: ScreenFrameProps) {
  const isOnTop = useIsFocused();
  // Also when it comes back: under an arrow that was pressed twice, there may be another button now.
  useLayoutEffect(ignoreSecondTap, [isOnTop]);
  return children;
}
