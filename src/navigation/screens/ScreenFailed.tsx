import { StyleSheet } from 'react-native';
import {
  ErrorStateView,
  type ErrorStateViewProps,
} from '@/components/kv-mobile-components/errors/ErrorStateView';
import { Button } from '@/design-system/button/Button';

interface ScreenFailedProps extends Pick<ErrorStateViewProps, 'title' | 'text' | 'retryLabel' | 'onRetry'> {
  /** Missing if there is no screen to go back to. */
  onBack?: () => void;
}

/** Replaces a screen that can't be shown. */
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
  // In a sheet the content sets the height, so the flex basis must not be zero.
  root: { flexGrow: 1, flexShrink: 0, flexBasis: 'auto', paddingVertical: 40 },
  back: { marginTop: 12, borderRadius: 22 },
});
