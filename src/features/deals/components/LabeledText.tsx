import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

/** A small line about a part, such as its number, with what it tells of in front. */
export const LabeledText = ({ label, children }: { label: string; children: ReactNode }) => (
  <Text style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  fact: { color: colors.black, fontSize: 12, lineHeight: 18 },
  label: { fontWeight: '500' },
});
