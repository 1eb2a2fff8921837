/*
 * Puts its children between two thin lines; both have `flex: 1`, so they share the remaining width
 * equally and keep the children centred. A caller's `style` can override the row's.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View as Line } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { View } from '@/design-system';

/** A text between two lines, such as "or". */
export const DashContainer = ({ children, style, ...others }: ComponentProps<typeof View>) => (
  <View {...others} style={[styles.row, style]}>
    <Line style={styles.line} />
    {children}
    <Line style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.gray8 },
});
