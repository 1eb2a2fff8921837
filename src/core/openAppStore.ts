import { openUrl } from '@/platform/links';
import { GOOGLE_PACKAGE_NAME } from './constants';

/** Opens the app's page in the app store, where customers rate and update it. */
export function openAppStore(): void {
  const id = `details?id=${GOOGLE_PACKAGE_NAME}`;
  // Some phones don't have the Play Store app.
  openUrl(`market://${id}`)
    .catch(() => openUrl(`https://play.google.com/store/apps/${id}`))
    .catch(() => {});
}
