import { useIsFocused, useNavigationState, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ignoreSecondTap } from '@/platform/press/doubleTap';
import { useRestoreFocus } from '@/platform/screen-reader';
import type { ScreenFrameProps } from './ScreenFrameProps';

/** A phone's screen reader moves to the new screen without help. Only the way back needs `useRestoreFocus`. */
export function ScreenFrame({ children }: ScreenFrameProps) {
  const isOnTop = useIsFocused();
  // The second tap on a back button could press a button of the screen below it.
  useLayoutEffect(ignoreSecondTap, [isOnTop]);
  const { key } = useRoute();
  // Not after a change of tabs, as the customer has just pressed the tab.
  useRestoreFocus(useNavigationState(({ index, routes }) => routes[index]?.key !== key));
  return children;
}
