import type { ComponentProps } from 'react';
import { PlatformPressable } from '@/design-system/button/PlatformPressable';
import { colors } from '../colors/colors';

/** A browser shows a press in no way of its own. */
export const NativeTouchable = (props: ComponentProps<typeof PlatformPressable>) => (
  <PlatformPressable pressColor={colors.black} {...props} />
);
