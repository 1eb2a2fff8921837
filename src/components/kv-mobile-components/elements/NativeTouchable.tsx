import type { ComponentProps } from 'react';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';

/** Answers a press the way the phone does it: with a ripple. */
export const NativeTouchable = ({ attributes, ...surface }: ComponentProps<typeof PlatformPressable>) => (
  <PlatformPressable {...surface} attributes={{ android_ripple: {}, ...attributes }} />
);
