import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

interface DividedSectionProps {
  children: ReactNode;
  top?: boolean;
  bottom?: boolean;
}

const Band = () => <View style={styles.band} />;

/** A part of a screen between grey bands. */
export const DividedSection = ({ children, top = true, bottom = true }: DividedSectionProps) => (
  <View>
    {top && <Band />}
    {children}
    {bottom && <Band />}
  </View>
);

const styles = StyleSheet.create({ band: { height: 12, backgroundColor: colors.gray1 } });
