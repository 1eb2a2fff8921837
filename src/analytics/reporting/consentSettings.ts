import { isProd } from '@/core/environment/serviceModuleBridge';

/** The consent manager's names for the kinds of cookies. */
export const oneTrustCookieCategories = { performance: 'C0002', targeting: 'C0004' } as const;

export const oneTrustConsentStatus = {
  consentGiven: 1,
  consentNotGiven: 0,
  consentNotYetGathered: -1,
} as const;

export const appId = isProd ? 'kestrova-app' : 'kestrova-app-test';
