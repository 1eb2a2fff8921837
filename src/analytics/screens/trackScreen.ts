import { trackMonetateEvent } from '@/analytics/personalisation/trackMonetateEvent';
import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { redactUrls } from '@/analytics/reporting/redactUrls';
import { getHumanCookie } from '@/analytics/reporting/humanCookie';
import {
  getAnalyticsError,
  getPreviousScreen,
  type ScreenInfo,
  setAnalyticsError,
  setCurrentScreen,
  setDeepLinkInfo,
} from '@/analytics/reporting/screenState';
import { markAsHuman, shouldUserBeMarkedAsHuman } from '@/core/http/botProtection';
import { TealiumModule } from '@/platform/vendors/tealium';
import { prepareScreenTrackingData } from './prepareScreenTrackingData';

/**
 * Receives the page view for personalisation. The default sends it at once. `addMonetateEvent` only collects it, so
 * pass that only on a screen that sends its events right afterwards.
 */
export type PageViewTracker = (event: { pageView: string }) => void;

/**
 * Reports that a screen is shown. Callers don't wait for it: events right after the call already belong to the new screen.
 */
export async function trackScreen(
  screen: ScreenInfo,
  extraData: object = {},
  tracker: PageViewTracker = trackMonetateEvent,
): Promise<void> {
  setCurrentScreen(screen);
  tracker({ pageView: screen.name });
  // The status when the screen opened. Only the next report says that the customer has passed the bot check.
  const humanCookie = getHumanCookie();
  const data = await prepareScreenTrackingData(screen, getPreviousScreen(), getAnalyticsError(), extraData);
  const payload = { ...data, ...humanCookie };
  setAnalyticsError();
  TealiumModule.trackView(screen.name, redactUrls(payload));
  if (shouldUserBeMarkedAsHuman()) markAsHuman();
  AppCenterTracker.trackEvent(screen.name, payload);
  setDeepLinkInfo();
}
