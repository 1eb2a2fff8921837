import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

/** A block of a screen, with the band below that separates it from the next. */
export const Section = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <>
    <View style={[styles.content, style]}>{children}</View>
    <View style={styles.band} />
  </>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  band: { height: 16, backgroundColor: colors.gray1 },
});
