import { useLayoutEffect } from 'react';
import { ignoreSecondTap } from '../double-tap/doubleTap';
import type { PressPlatform } from './types';

/** A phone leaves the focus where it is while a button is pressed. */
export const useSettled: PressPlatform['useSettled'] = (value) => {
  useLayoutEffect(ignoreSecondTap, [value]);
  return value;
};
