import { Pressable, StyleSheet } from 'react-native';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';
import { Icon, PasswordHidden, PasswordShow } from '@/design-system';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

interface ShowIconProps {
  shouldShowPassword: boolean;
  setShouldShowPassword: (shouldShow: boolean) => void;
}

/** Stands at the end of a password field. With a screen reader on, the password is never read out. */
export function ShowIcon({ shouldShowPassword, setShouldShowPassword }: ShowIconProps) {
  if (useScreenReaderEnabled()) return null;
  return (
    <Pressable
      role="button"
      aria-label={shouldShowPassword ? 'Hide password' : 'Show password'}
      testID={shouldShowPassword ? 'hide-password-button' : 'show-password-button'}
      onPress={ignoreDoubleTap(() => setShouldShowPassword(!shouldShowPassword))}
      style={styles.button}
    >
      <Icon svg={shouldShowPassword ? PasswordHidden : PasswordShow} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // 44 to press, 24 to see.
  button: { width: 44, height: 44, margin: -10, alignItems: 'center', justifyContent: 'center' },
});
