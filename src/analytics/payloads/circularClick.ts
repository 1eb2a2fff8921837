import type { PageFields } from '@/analytics/events/eventData';
import { trackEvent } from '@/analytics/reporting/trackEvent';

/** The event of a press on the banner of the weekly ad. */
export const EventType = { CircularBannerClick: 'circular_banner_click' } as const;

/** Stands in its `customLinkName`, behind the page type of the screen and a colon. */
export const CustomLinkName = { CircularBannerClick: 'Circular Banner Click' } as const;

/** To be called before the weekly ad opens. Only the store's page tells its `name` too. */
export const trackCircularClick = (screen: PageFields & { name?: string }) =>
  trackEvent(
    EventType.CircularBannerClick,
    { ...screen, customLinkName: `${screen.pageType}:${CustomLinkName.CircularBannerClick}` },
    false,
  );
