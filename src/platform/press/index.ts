import { useLayoutEffect, useRef } from 'react';
import { ignoreSecondTap } from '../double-tap/doubleTap';
import type { PressPlatform } from './types';
import { isSomethingUndrawn } from './undrawn';

/** A phone leaves the focus where it is while a button is pressed. */
export const useSettled: PressPlatform['useSettled'] = (value) => {
  useLayoutEffect(ignoreSecondTap, [value]);
  return value;
};

export const useInformed: PressPlatform['useInformed'] = (action) => {
  const newest = useRef<typeof action>(undefined);
  useLayoutEffect(() => {
    newest.current = action;
    return () => {
      newest.current = undefined;
    };
  });
  return (event) => {
    if (!isSomethingUndrawn()) return action?.(event);
    event?.persist();
    // React's own turn to draw comes before this one.
    queueMicrotask(() => newest.current?.(event));
  };
};
