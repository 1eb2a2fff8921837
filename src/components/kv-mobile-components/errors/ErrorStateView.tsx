import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { Button } from '@/design-system/button/Button';
import { Icon } from '@/design-system/icon/Icon';
import { ExclamationCircle } from '@/design-system/icons/icons';
import { Text } from '@/design-system/text/Text';
import { View } from '@/design-system/view/View';
import { useOnReconnect } from '@/platform/network-state/useOnReconnect';
import { useIgnoreSecondTap } from '@/platform/press/doubleTap';

export interface ErrorStateViewProps {
  title?: string;
  text?: string;
  retryLabel?: string;
  onRetry: () => void;
  /** More actions, below the button. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Replaces a page that failed to load. Retries by itself once the network is back. */
export function ErrorStateView({
  title = 'Sorry, there was an issue on our end.',
  text = 'Please refresh and try again.',
  retryLabel = 'Refresh',
  onRetry,
  children,
  style,
}: ErrorStateViewProps) {
  useSpokenAlert(`${title} ${text}`);
  // After the retry, the second tap of a double tap would hit the loaded page.
  useIgnoreSecondTap();
  useOnReconnect(onRetry);
  return (
    <View align="center" justify="center" attributes={{ role: 'alert' }} style={[styles.column, style]}>
      <Icon svg={ExclamationCircle} size={14} color="300" />
      <Text size="100" weight="bold" align="center" style={styles.title}>
        {title}
      </Text>
      <Text size="087" align="center" style={styles.text}>
        {text}
      </Text>
      <Button onPress={onRetry} style={styles.button}>
        {retryLabel}
      </Button>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, paddingHorizontal: 16, paddingBottom: 120 },
  // In a short window, Android would otherwise cut off lines of the text.
  title: { flexShrink: 0, marginTop: 16, marginBottom: 4 },
  text: { flexShrink: 0 },
  button: { marginTop: 24, borderRadius: 22 },
});
