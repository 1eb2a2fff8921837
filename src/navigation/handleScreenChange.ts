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
 * Updates the navigation history, the window's title and URL, screen readers and the feedback service. The container calls
 * it after the screens' focus events, so they still find the former screen in `NavigationHistory`.
 */
export function handleScreenChange(): void {
  const route = appNavigationContainerRef.getCurrentRoute();
  const name = route?.name ?? 'unknown';
  // The tab's code is still loading. The state changes again when its first screen is open.
  if (name in tabNavigators) return;
  record(route?.name);
  // The container updates the title only when options change, and may then use the former screen.
  const options = appNavigationContainerRef.getCurrentOptions();
  setWindowTitle(documentTitle.formatter(options, route));
  if (route && route.key !== lastKey) announceScreen(getScreenTitle(options, route));
  lastKey = route?.key ?? '';
  setAddressBar(getWebAddress(appNavigationContainerRef.getRootState()!));
  QualtricsFeedback.Qualtrics.registerViewVisit(name);
  QualtricsFeedback.Qualtrics.setString('Screen', name);
}
