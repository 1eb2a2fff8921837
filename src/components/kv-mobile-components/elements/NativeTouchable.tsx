import type { ComponentProps } from 'react';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';

/** Answers a press the way the phone does it: with a ripple. Without any setting there would be none. */
export const NativeTouchable = ({ attributes, ...surface }: ComponentProps<typeof PlatformPressable>) => (
  <PlatformPressable {...surface} attributes={{ android_ripple: { borderless: false }, ...attributes }} />
);
