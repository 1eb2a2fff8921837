/**
 * Every service has an origin of its own, so that a test can see which one is called.
 * Their ports follow each other in this order.
 */
export const originNames = [
  'web', // the retailer's web site and most of its services; the app itself
  'catalogue', // the vehicle catalogue
  'cardProcessor', // turns card numbers into tokens
  'payPal',
  'personalisation', // decides flags and recommendations
  'captcha',
  'reviews',
  'storeLocator',
  'pictures', // pictures that the retailer keeps on outside hosts
  'collector', // takes the calls to vendor SDKs, which a local build lacks
  'content', // the texts and pictures of the retailer's editors
  'addressLookup',
  'weeklyAd',
  'maps',
] as const;

export type OriginName = (typeof originNames)[number];
export type Origins = Record<OriginName, string>;
