import { trackMonetateEvent } from '@/analytics/personalisation/trackMonetateEvent';
import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { cutAddresses } from '@/analytics/reporting/cutAddresses';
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
 * Takes the page view for personalisation. Without one it leaves at once; `addMonetateEvent` keeps it until the screen
 * sends, so only a screen that sends right after passes that.
 */
export type PageViewTracker = (event: { pageView: string }) => void;

/**
 * How every screen reports that it is shown. Nobody waits for it: an event tracked right after the call already belongs
 * to the new screen.
 */
export async function trackScreen(
  screen: ScreenInfo,
  extraData: object = {},
  tracker: PageViewTracker = trackMonetateEvent,
): Promise<void> {
  setCurrentScreen(screen);
  tracker({ pageView: screen.name });
  // As it was when the screen opened: only the next report tells that the customer has proved human.
  const humanCookie = getHumanCookie();
  const data = await prepareScreenTrackingData(screen, getPreviousScreen(), getAnalyticsError(), extraData);
  const payload = { ...data, ...humanCookie };
  setAnalyticsError();
  TealiumModule.trackView(screen.name, cutAddresses(payload));
  if (shouldUserBeMarkedAsHuman()) markAsHuman();
  AppCenterTracker.trackEvent(screen.name, payload);
  setDeepLinkInfo();
}
