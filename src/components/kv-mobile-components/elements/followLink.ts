import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { openUrl } from '@/platform/links';

/** Opens the address, if there is one, and doesn't wait for it; then does what else a press is for. */
export function followLink(linkTo?: string, onPress?: (() => void) | null): void {
  if (linkTo) openUrl(linkTo).catch((error) => notifyAboutError(error, { linkTo }));
  onPress?.();
}
