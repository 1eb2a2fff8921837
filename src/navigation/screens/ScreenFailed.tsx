import { StyleSheet } from 'react-native';
import {
  ErrorStateView,
  type ErrorStateViewProps,
} from '@/components/kv-mobile-components/errors/ErrorStateView';
import { Button } from '@/design-system/button/Button';

interface ScreenFailedProps extends Pick<ErrorStateViewProps, 'title' | 'text' | 'retryLabel' | 'onRetry'> {
  /** Absent where nothing lies below. */
  onBack?: () => void;
}

/** In place of a screen that can't be shown. */
export const ScreenFailed = ({ onBack, ...props }: ScreenFailedProps) => (
  <ErrorStateView {...props} style={styles.root}>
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
