import { AccessibilityInfo } from 'react-native';
import type { MotionPlatform } from './types';

export const hasNativeDriver: MotionPlatform['hasNativeDriver'] = true;

let isReduced = false;
const update = (reduced: boolean) => {
  isReduced = reduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(update, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', update);

export const isMotionReduced: MotionPlatform['isMotionReduced'] = () => isReduced;
