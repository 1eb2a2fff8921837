/*
 * Draws an underlined sign-in prompt as a button; the caller's `style` comes last in the array, so
 * it wins over the defaults.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Caption } from '@/components/kv-mobile-components/typography';

interface AlreadyMemberProps {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

export const AlreadyMember = ({ onPress, style }: AlreadyMemberProps) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.button, style]}>
    <Caption underline>Already a member? Sign in</Caption>
  </TouchableOpacity>
);

/**
 * The minimum height keeps the press area tall around one short caption.
 */
const styles = StyleSheet.create({
  button: { minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
