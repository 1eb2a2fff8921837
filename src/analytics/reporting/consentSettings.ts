import { isProd } from '@/core/environment/serviceModuleBridge';
import { OneTrust } from '@/platform/vendors/oneTrust';

/** The consent manager's ids for the categories of cookies. */
export const oneTrustCookieCategories = { performance: 'C0002', targeting: 'C0004' } as const;

export const oneTrustConsentStatus = {
  consentGiven: 1,
  consentNotGiven: 0,
  consentNotYetGathered: -1,
} as const;

export const appId = isProd ? 'kestrova-app' : 'kestrova-app-test';

/** Reads the consent on each call, so that a change counts at once. False for customers who haven't been asked yet. */
export const isConsentRefused = async (category: keyof typeof oneTrustCookieCategories): Promise<boolean> =>
  (await OneTrust.getConsentStatusForCategory(oneTrustCookieCategories[category])) ===
  oneTrustConsentStatus.consentNotGiven;
