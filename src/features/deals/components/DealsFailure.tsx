import { REQUEST_FAILED } from '@/core/constants';
import { Notification } from '@/design-system';

/** Deals that couldn't be loaded. */
export const DealsFailure = ({ onRetry }: { onRetry: () => void }) => (
  <Notification type="error" text={REQUEST_FAILED} ctaLabel="Try again" ctaOnPress={onRetry} />
);
