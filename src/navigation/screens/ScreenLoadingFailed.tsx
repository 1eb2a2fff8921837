import { Button } from '@/design-system/button/Button';
import { ScreenMessage } from './ScreenMessage';

/** In place of a screen whose code couldn't be had. */
export const ScreenLoadingFailed = ({ onRetry }: { onRetry: () => void }) => (
  <ScreenMessage title="This page didn't load" text="Please check your internet connection.">
    <Button onPress={onRetry}>Retry</Button>
  </ScreenMessage>
);
