import { REQUEST_FAILED } from '@/core/constants';
import { Notification } from '@/design-system';
import { useNetworkReturn } from '@/platform/network-state/useNetworkReturn';

/** Deals that couldn't be loaded. It tries again by itself once the network is back. */
export function DealsFailure({ onRetry }: { onRetry: () => void }) {
  useNetworkReturn(onRetry);
  return <Notification type="error" text={REQUEST_FAILED} ctaLabel="Try again" ctaOnPress={onRetry} />;
}
