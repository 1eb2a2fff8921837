import { Button } from '@/design-system/button/Button';
import { ScreenMessage } from './ScreenMessage';

interface ScreenLoadingFailedProps {
  onRetry: () => void;
  /** Absent where nothing lies below. */
  onBack?: () => void;
}

/** In place of a screen whose code couldn't be had. */
export const ScreenLoadingFailed = ({ onRetry, onBack }: ScreenLoadingFailedProps) => (
  <ScreenMessage title="This page didn't load" text="Please check your internet connection.">
    <Button onPress={onRetry}>Retry</Button>
    {onBack && (
      <Button variant="secondary" onPress={onBack}>
        Go back
      </Button>
    )}
  </ScreenMessage>
);
