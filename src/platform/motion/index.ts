import { AccessibilityInfo } from 'react-native';
import type { MotionPlatform } from './types';

export const hasNativeDriver: MotionPlatform['hasNativeDriver'] = true;

let isReduced = false;
const note = (reduced: boolean) => {
  isReduced = reduced;
};
AccessibilityInfo.isReduceMotionEnabled().then(note, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

export const isMotionReduced: MotionPlatform['isMotionReduced'] = () => isReduced;
