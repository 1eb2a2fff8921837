import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { requestCameraAccess } from '@/platform/camera-permission';
import { openSettings } from '@/platform/links';
import { awaitAlert } from '../alerts/awaitAlert';

/** The time for a menu or sheet to close before the system dialog opens. */
const DELAY_MS = 250;
const TITLE = 'Camera Access Required';

/** A page can't open the browser's settings, so a text explains them. */
const explainBrowserSettings = () =>
  awaitAlert(
    TITLE,
    'Press the icon next to the address of this page, allow the camera there, and try again.',
  );

export async function showCameraAccessRequiredAlert(): Promise<void> {
  const stay = await awaitAlert(TITLE, 'Please allow camera access in app setting to use this feature.', [
    { text: 'OK', resolveValue: true },
    { text: 'Settings', resolveValue: false },
  ]);
  if (!stay) await openSettings().catch(explainBrowserSettings);
}

/** Calls back once the camera is allowed. Otherwise explains how to allow it. */
export function withCameraPermission(callback: () => void = () => {}): void {
  const askForPermission = async () => {
    if (await requestCameraAccess()) callback();
    else await showCameraAccessRequiredAlert();
  };
  setTimeout(() => askForPermission().catch(notifyAboutError), DELAY_MS);
}
