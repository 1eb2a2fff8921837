import type { ComponentProps } from 'react';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

/** Answers a press the way the phone does it: with a ripple. Without any setting there would be none. */
export const NativeTouchable = ({
  onPress,
  attributes,
  ...surface
}: ComponentProps<typeof PlatformPressable>) => (
  <PlatformPressable
    {...surface}
    onPress={ignoreDoubleTap(onPress)}
    attributes={{ android_ripple: { borderless: false }, ...attributes }}
  />
);
