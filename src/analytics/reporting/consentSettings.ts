import { isProd } from '@/core/environment/serviceModuleBridge';
import { OneTrust } from '@/platform/vendors/oneTrust';

/** The consent manager's names for the kinds of cookies. */
export const oneTrustCookieCategories = { performance: 'C0002', targeting: 'C0004' } as const;

export const oneTrustConsentStatus = {
  consentGiven: 1,
  consentNotGiven: 0,
  consentNotYetGathered: -1,
} as const;

export const appId = isProd ? 'kestrova-app' : 'kestrova-app-test';

/** Asked anew each time, so that a change of mind counts at once. Who hasn't been asked yet has refused nothing. */
export const isConsentRefused = async (category: keyof typeof oneTrustCookieCategories): Promise<boolean> =>
  (await OneTrust.getConsentStatusForCategory(oneTrustCookieCategories[category])) ===
  oneTrustConsentStatus.consentNotGiven;
