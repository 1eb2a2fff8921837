import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ignoreSecondTap } from '@/platform/press/doubleTap';
import { useRestoreFocus } from '@/platform/screen-reader';
import type { ScreenFrameProps } from './ScreenFrameProps';

/** A phone's screen reader finds a place in the newest screen by itself. */
export function ScreenFrame({ children }: ScreenFrameProps) {
  const isOnTop = useIsFocused();
  // Also when it comes back: under an arrow that was pressed twice, there may be another button now.
  useLayoutEffect(ignoreSecondTap, [isOnTop]);
  const { key } = useRoute();
  // Not by another tab: whoever comes back from there has just pressed this one.
  useRestoreFocus(useNavigationState(({ index, routes }) => routes[index]?.key !== key));
  return children;
}
