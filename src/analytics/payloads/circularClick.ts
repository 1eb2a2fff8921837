import type { PageFields } from '@/analytics/events/eventData';
import { trackEvent } from '@/analytics/reporting/trackEvent';

/** The event of a press on the banner of the weekly ad. */
export const EventType = { CircularBannerClick: 'circular_banner_click' } as const;

/** The end of `customLinkName`, after the screen's page type and a colon. */
export const CustomLinkName = { CircularBannerClick: 'Circular Banner Click' } as const;

/** Call this before the weekly ad opens. Only the store's page also sends a `name`. */
export const trackCircularClick = (screen: PageFields & { name?: string }) =>
  trackEvent(
    EventType.CircularBannerClick,
    { ...screen, customLinkName: `${screen.pageType}:${CustomLinkName.CircularBannerClick}` },
    false,
  );
