import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { openUrl } from '@/platform/links';

/** Opens the address, if any, and calls `onPress` without waiting for it. */
export function followLink(linkTo?: string, onPress?: (() => void) | null): void {
  if (linkTo) openUrl(linkTo).catch((error) => notifyAboutError(error, { linkTo }));
  onPress?.();
}
