import { StyleSheet } from 'react-native';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { Button } from '@/design-system/button/Button';

interface ScreenLoadingFailedProps {
  onRetry: () => void;
  /** Absent where nothing lies below. */
  onBack?: () => void;
}

/** In place of a screen whose code couldn't be had. */
export const ScreenLoadingFailed = ({ onRetry, onBack }: ScreenLoadingFailedProps) => (
  <ErrorStateView
    title="This page didn't load"
    text="Please check your internet connection."
    retryLabel="Retry"
    onRetry={onRetry}
    style={styles.root}
  >
    {onBack && (
      <Button variant="secondary" onPress={onBack} style={styles.back}>
        Go back
      </Button>
    )}
  </ErrorStateView>
);

const styles = StyleSheet.create({
  // A sheet is as high as what it holds.
  root: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', paddingVertical: 40 },
  back: { marginTop: 12, borderRadius: 22 },
});
