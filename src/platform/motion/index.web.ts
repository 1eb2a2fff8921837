import type { MotionPlatform } from './types';

export const hasNativeDriver: MotionPlatform['hasNativeDriver'] = false;

export const isMotionReduced: MotionPlatform['isMotionReduced'] = () =>
  matchMedia('(prefers-reduced-motion: reduce)').matches;
