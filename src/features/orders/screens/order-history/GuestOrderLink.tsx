/*
 * Shows a centred text link and leaves it to the caller where a press leads.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';

/** The history has only what was ordered while signed in. */
export const GuestOrderLink = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.link}>
    <Body>
      {'Ordered as a guest? '}
      <Body underline>Track My Order</Body>
    </Body>
  </TouchableOpacity>
);

/**
 * The minimum height makes the pressable area taller than its single line of text.
 */
const styles = StyleSheet.create({
  link: { alignItems: 'center', justifyContent: 'center', minHeight: 56, paddingHorizontal: 16 },
});
