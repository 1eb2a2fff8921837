import { TouchableOpacity } from '@gorhom/bottom-sheet';
import type { ComponentProps } from 'react';

interface SheetTouchableProps extends Omit<ComponentProps<typeof TouchableOpacity>, 'onPress'> {
  onPress?: () => void;
}

const click = [{ name: 'activate' }];

/**
 * A touchable for use inside a sheet, whose gestures can block ordinary touchables. It handles only touches by
 * itself, so presses by Switch Access and Voice Access are handled as accessibility actions.
 */
export const SheetTouchable = ({ onPress, ...others }: SheetTouchableProps) => (
  <TouchableOpacity
    {...others}
    onPress={onPress}
    accessibilityActions={click}
    onAccessibilityAction={() => onPress?.()}
  />
);
