import { openUrl } from '@/platform/links';
import { GOOGLE_PACKAGE_NAME } from './constants';

/** The app's own page in its store, where customers rate and renew it. */
export function openAppStore(): void {
  const id = `details?id=${GOOGLE_PACKAGE_NAME}`;
  // Not every phone has the store's app.
  openUrl(`market://${id}`)
    .catch(() => openUrl(`https://play.google.com/store/apps/${id}`))
    .catch(() => {});
}
