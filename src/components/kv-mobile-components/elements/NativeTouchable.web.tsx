import type { ComponentProps } from 'react';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { colors } from '../colors/colors';

/** Browsers show no press feedback by themselves, so it gets a color here. */
export const NativeTouchable = ({ onPress, ...surface }: ComponentProps<typeof PlatformPressable>) => (
  <PlatformPressable pressColor={colors.black} {...surface} onPress={ignoreDoubleTap(onPress)} />
);
