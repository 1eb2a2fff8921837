/**
 * Every service has an origin of its own, so that a test can see what goes where.
 * With a given port they take that one and those after it, in this order.
 */
export const originNames = [
  'web', // the retailer's web site and most of its back ends; the app itself
  'catalogue', // the vehicle catalogue
  'cardProcessor', // turns card numbers into tokens
  'payPal',
  'personalisation', // decides flags and recommendations
  'captcha',
  'reviews',
  'storeLocator',
  'pictures', // pictures that the retailer keeps at outside hosts
  'collector', // takes the calls to vendor SDKs that a local build lacks
  'content', // what the retailer's editors write for the app
  'addressLookup',
  'weeklyAd',
  'maps',
] as const;

export type OriginName = (typeof originNames)[number];
export type Origins = Record<OriginName, string>;
