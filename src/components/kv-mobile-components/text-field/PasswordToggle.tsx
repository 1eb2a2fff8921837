import { Image, StyleSheet, TouchableOpacity } from 'react-native';

interface PasswordToggleProps {
  isVisible: boolean;
  onPress: () => void;
}

export const PasswordToggle = ({ isVisible, onPress }: PasswordToggleProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={isVisible ? 'Hide password' : 'Show password'}
    hitSlop={10}
    onPress={onPress}
    style={styles.toggle}
  >
    {isVisible ? (
      <Image source={require('../assets/images/visible.png')} style={styles.visible} />
    ) : (
      <Image source={require('../assets/images/hidden.png')} style={styles.hidden} />
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  toggle: { position: 'absolute', top: 14, right: 16, width: 24, height: 24 },
  visible: { width: 24, height: 22, marginTop: 2 },
  hidden: { width: 24, height: 15, marginTop: 5 },
});
