/** The event of a press on the banner of the weekly ad. */
export const EventType = { CircularBannerClick: 'circular_banner_click' } as const;

/** Stands in its `customLinkName`, behind the page type of the screen and a colon. */
export const CustomLinkName = { CircularBannerClick: 'Circular Banner Click' } as const;
