/*
 * Draws a white, raised panel around its children, with room at the bottom for the device's safe
 * area.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../colors/colors';

/** A panel with a shadow at the bottom of the screen. */
export function BottomPanel({ style, ...props }: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  // `style` comes last, so a caller can override the padding too. With a bottom inset of 34, it is
  // 34 + 16 = 50.
  return <View {...props} style={[styles.panel, { paddingBottom: bottom + 16 }, style]} />;
}

const styles = StyleSheet.create({
  panel: {
    paddingTop: 16,
    paddingHorizontal: 16,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
    elevation: 12,
    shadowOffset: { width: 0, height: -1 },
    shadowColor: colors.black,
    shadowOpacity: 0.2,
    shadowRadius: 3,
  },
});
