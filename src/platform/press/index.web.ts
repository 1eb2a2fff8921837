import { useLayoutEffect, useState } from 'react';
import { ignoreSecondTap } from '../double-tap/doubleTap';
import type { PressPlatform } from './types';

let isPressing = false;
const waiting = new Set<() => void>();

const begin = () => {
  isPressing = true;
};
const end = () =>
  // The click comes in the same turn.
  setTimeout(() => {
    isPressing = false;
    for (const show of waiting) show();
    waiting.clear();
  });

// A tap has these two as well, both at its end, and the field loses the focus between them.
addEventListener('mousedown', begin, true);
addEventListener('mouseup', end, true);
addEventListener('dragend', end, true);

/** A browser draws after each event. */
export const useInformed: PressPlatform['useInformed'] = (action) => action;

export const useSettled: PressPlatform['useSettled'] = (value) => {
  const [settled, setSettled] = useState(value);
  useLayoutEffect(() => {
    const show = () => setSettled(() => value);
    if (isPressing) waiting.add(show);
    else show();
    return () => void waiting.delete(show);
  }, [value]);
  useLayoutEffect(ignoreSecondTap, [settled]);
  return settled;
};
