const car =
  'M4.5 7h4.58A7 7 0 0 0 19 14.32V22a1 1 0 0 1-1 1h-1a1 1 0 0 1-1-1v-1H4v1a1 1 0 0 1-1 1H2a1 1 0 0 1-1-1v-8l2.08-6A1.5 1.5 0 0 1 4.5 7M7.62 8.5H4.5L3 13h6.25A8.4 8.4 0 0 1 7.62 8.5M4.5 18.8a1.4 1.4 0 1 0 0-2.8 1.4 1.4 0 0 0 0 2.8M15.5 18.8a1.4 1.4 0 1 0 0-2.8 1.4 1.4 0 0 0 0 2.8';
const disc = 'M10.25 8a5.75 5.75 0 1 0 11.5 0a5.75 5.75 0 1 0-11.5 0';

/** A car with a round badge over its upper right corner. The mark must be drawn clockwise to be cut out of the badge. */
export const carWithBadge = (mark: string) => `${car}${disc}${mark}`;
