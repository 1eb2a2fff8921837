/*
 * Draws one pressable row of a menu around the children it gets. A press goes through
 * `ignoreDoubleTap` before it reaches `onPress`. `isSelected` is only announced and changes
 * nothing on the screen, so a visible mark for the chosen row has to come from the children.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

interface ChoiceRowProps {
  isSelected?: boolean;
  disabled: boolean;
  onPress: () => void;
  children: ReactNode;
}

export const ChoiceRow = ({ isSelected, disabled, onPress, children }: ChoiceRowProps) => (
  <Pressable
    role="menuitem"
    // Browsers announce `aria-current`, and phones announce the selected state.
    aria-current={isSelected}
    accessibilityState={{ selected: isSelected }}
    disabled={disabled}
    onPress={ignoreDoubleTap(onPress)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.gray8,
  },
  pressed: { opacity: 0.5 },
});
