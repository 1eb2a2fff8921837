import { TouchableOpacity } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

interface SheetTouchableProps extends Omit<ComponentProps<typeof TouchableOpacity>, 'onPress'> {
  onPress?: () => void;
}

const click = [{ name: 'activate' }];

/**
 * Takes presses inside a sheet, where the gestures of the sheet may keep them from an ordinary touchable. It knows only
 * fingers by itself: what a switch or a voice presses comes as an action.
 */
export const SheetTouchable = ({ onPress, ...others }: SheetTouchableProps) => (
  <TouchableOpacity
    {...others}
    onPress={onPress}
    accessibilityActions={click}
    onAccessibilityAction={() => onPress?.()}
  />
);
