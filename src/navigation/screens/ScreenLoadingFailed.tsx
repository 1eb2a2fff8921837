import { StyleSheet, View } from 'react-native';
import { Button } from '@/design-system/button/Button';
import { Text } from '@/design-system/text/Text';

interface ScreenLoadingFailedProps {
  onRetry: () => void;
  /** Absent where nothing lies below. */
  onBack?: () => void;
}

/** In place of a screen whose code couldn't be had. */
export const ScreenLoadingFailed = ({ onRetry, onBack }: ScreenLoadingFailedProps) => (
  <View style={styles.root}>
    <Text variant="display-3" align="center" attributes={{ role: 'heading' }}>
      This page didn't load
    </Text>
    <Text color="600" align="center">
      Please check your internet connection.
    </Text>
    <View style={styles.actions}>
      <Button onPress={onRetry}>Retry</Button>
      {onBack && (
        <Button variant="secondary" onPress={onBack}>
          Go back
        </Button>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  root: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 32,
    paddingVertical: 40,
  },
  actions: { gap: 12, marginTop: 16 },
});
