import { useLayoutEffect } from 'react';
import { ignoreSecondTap } from '@/platform/double-tap/doubleTap';
import type { ScreenFrameProps } from './ScreenFrameProps';

/** A phone moves its screen reader to the newest screen by itself. */
export function ScreenFrame({ children }: ScreenFrameProps) {
  useLayoutEffect(ignoreSecondTap, []);
  return children;
}
