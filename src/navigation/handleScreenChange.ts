import { QualtricsFeedback } from '@/analytics/feedback/qualtricsFeedback';
import { setAddressBar } from '@/platform/links';
import { announceScreen } from '@/platform/screen-reader';
import { RNGooglePay } from '@/platform/vendors/googlePay';
import { setWindowTitle } from '@/platform/window-title';
import { documentTitle, getScreenTitle } from './documentTitle';
import { getWebAddress } from './links/getWebAddress';
import { NavigationHistory } from './navigationHistory';
import { appNavigationContainerRef } from './navigationRef';
import { tabNavigators } from './tabs/tabNavigators';

const record = (name?: string) => {
  if (name !== NavigationHistory.getCurrentScreen()) NavigationHistory.setCurrentScreen(name);
};

export function handleFirstScreen(): void {
  record(appNavigationContainerRef.getCurrentRoute()?.name);
  RNGooglePay.initializeGooglePay();
}

let lastKey = '';

/**
 * Tells whoever has to know which screen lies in front: what asks where the customer came from, the window and its
 * address, screen readers and the feedback service. The container calls it after the screens' focus events: they still
 * find the screen that the customer leaves.
 */
export function handleScreenChange(): void {
  const route = appNavigationContainerRef.getCurrentRoute();
  const name = route?.name ?? 'unknown';
  // Its code is on its way. The state changes again when it is known which screen the tab shows.
  if (name in tabNavigators) return;
  record(route?.name);
  // The container names the window anew only when options change, and may then not know yet which screen is open.
  const options = appNavigationContainerRef.getCurrentOptions();
  setWindowTitle(documentTitle.formatter(options, route));
  if (route && route.key !== lastKey) announceScreen(getScreenTitle(options, route));
  lastKey = route?.key ?? '';
  setAddressBar(getWebAddress(appNavigationContainerRef.getRootState()!));
  QualtricsFeedback.Qualtrics.registerViewVisit(name);
  QualtricsFeedback.Qualtrics.setString('Screen', name);
}
