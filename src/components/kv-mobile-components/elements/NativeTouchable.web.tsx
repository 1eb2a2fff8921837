import type { ComponentProps } from 'react';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { colors } from '../colors/colors';

/** A browser shows a press in no way of its own. */
export const NativeTouchable = ({ onPress, ...surface }: ComponentProps<typeof PlatformPressable>) => (
  <PlatformPressable pressColor={colors.black} {...surface} onPress={ignoreDoubleTap(onPress)} />
);
