import type { ComponentProps } from 'react';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

/** Shows Android's ripple, which needs an explicit setting. */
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
