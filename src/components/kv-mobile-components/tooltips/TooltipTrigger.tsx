import { type ReactNode, useContext } from 'react';
import { Keyboard, StyleSheet, TouchableOpacity } from 'react-native';
import { TooltipContext } from './TooltipContext';

/** Opens the surrounding tooltip. While the customer is typing, it only puts the keyboard away, as a press beside it would. */
export function TooltipTrigger({ children }: { children?: ReactNode }) {
  const tooltip = useContext(TooltipContext);
  return (
    <TouchableOpacity
      testID="tooltip-trigger"
      accessibilityRole="button"
      onPress={() => (Keyboard.isVisible() ? Keyboard.dismiss() : tooltip?.toggleToolTip(true))}
      style={styles.trigger}
    >
      {children}
    </TouchableOpacity>
  );
}

// 44 to press, one line to see.
const styles = StyleSheet.create({ trigger: { marginVertical: -12, paddingVertical: 12 } });
