import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsStacked } from '../hooks/useIsStacked';

interface PictureRowProps {
  picture: ReactNode;
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A picture with a text beside it, or below it where the text would break within words. */
export const PictureRow = ({ picture, children, style }: PictureRowProps) => (
  <View style={[styles.row, useIsStacked() && styles.column, style]}>
    {picture}
    <View style={styles.texts}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  column: { flexDirection: 'column' },
  texts: { flexGrow: 1, flexShrink: 1, gap: 4 },
});
