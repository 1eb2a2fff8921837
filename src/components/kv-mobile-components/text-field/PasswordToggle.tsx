/*
 * Draws the button that shows or hides a password. It has no state of its own: the field passes
 * `isVisible` and flips it in `onPress`.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

interface PasswordToggleProps {
  isVisible: boolean;
  onPress: () => void;
}

/**
 * The label names what a press will do, not the current state.
 */
export const PasswordToggle = ({ isVisible, onPress }: PasswordToggleProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={isVisible ? 'Hide password' : 'Show password'}
    onPress={ignoreDoubleTap(onPress)}
    style={styles.toggle}
  >
    {isVisible ? (
      <Image source={require('../assets/images/visible.png')} style={styles.visible} />
    ) : (
      <Image source={require('../assets/images/hidden.png')} style={styles.hidden} />
    )}
  </TouchableOpacity>
);

/**
 * The button reaches 6 + 44 = 50 points from the edge, and the field's label stops at 52 to stay
 * clear of it.
 */
const styles = StyleSheet.create({
  // The touch area is 44 points, the icon 24.
  toggle: { position: 'absolute', top: 4, right: 6, width: 44, height: 44, padding: 10 },
  visible: { width: 24, height: 22, marginTop: 2 },
  hidden: { width: 24, height: 15, marginTop: 5 },
});
