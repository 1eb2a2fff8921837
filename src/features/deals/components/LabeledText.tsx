/*
 * Sets a label in medium weight before its value in one run of text; callers supply the space
 * between the two.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';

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
