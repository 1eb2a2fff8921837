import { buildEnvironment } from '@/platform/environment';

// Settings of the shop's operator: URLs, phone numbers and ids.

// The prefix 822 isn't in use yet, so nobody is called by mistake.
export const SUPPORT_PHONE_NUMBER = '1-822-537-8768';
export const CUSTOMER_SERVICE_HELP_NUMBER = SUPPORT_PHONE_NUMBER;
export const SUPPORT_PHONE_NUMBER_IN_LETTERS = `1-822-KESTROVA (${SUPPORT_PHONE_NUMBER})`;
export const SERVICE_SUPPORT_OPENING_HOURS = [
  { day: 'Monday - Friday', hours: '7:00 AM - 7:00 PM CT' },
  { day: 'Saturday', hours: '7:00 AM - 7:00 PM CT' },
  { day: 'Sunday', hours: 'CLOSED' },
] as const;

/** The same in every build, as in the link filters of app.json. */
export const PUBLIC_DOMAIN = 'kestrova.example';
export const PUBLIC_SITE = `https://www.${PUBLIC_DOMAIN}`;

export const TERMS_AND_CONDITIONS_URL = `${buildEnvironment.publicSiteUrl}/lp/termsAndConditions`;
export const NOTICE_OF_FINANCIAL_INCENTIVE = `${TERMS_AND_CONDITIONS_URL}?id=financialIncentive`;
export const KV_REWARDS_PROGRAM_TERMS = `${TERMS_AND_CONDITIONS_URL}?id=rewardsProgramRules`;
export const REWARDS_PROGRAM_RULES_URL = `${TERMS_AND_CONDITIONS_URL}#rewardsProgramRules`;
export const PRIVACY_POLICY_URL = `${TERMS_AND_CONDITIONS_URL}#privacyPolicy`;
export const FAQ_URL = `${buildEnvironment.publicSiteUrl}/lp/faqs`;
export const CONTACT_URL = `${buildEnvironment.publicSiteUrl}/contactus`;
/** This page is on the build's own web site, not on the public one. */
export const CONTACT_REWARDS_URL = `${buildEnvironment.kvUrl}/contactus/rewards`;

/** The app's id in the Play Store, and `android.package` in app.json. */
export const GOOGLE_PACKAGE_NAME = 'com.kestrova.shop';
/** PayPal opens the app again with this URL scheme. */
export const merchantAppLink = `${GOOGLE_PACKAGE_NAME}.braintree://`;
export const STORE_APPLE_ID = '1000000000';

/** The retailer's id for the payment processor's tokenisation page. */
export const LITTLEPAY_PAYPAGEID = 'Pq4mTz8kRw2nHb6L';
export const LITTLEPAY_PAYPAGEID_APPLEPAY =
  buildEnvironment.env === 'PROD' ? 'Nc7vQe3sYu9hKd2M' : 'Ld5rGx1wPo8tZe4B';
export const LITTLEPAY_REPORTGROUP = 'default';
export const LITTLEPAY_REPORTGROUP_APPLEPAY = 'KESTROVA_01204870';
export const LITTLEPAY_ID = '2660';

export const COUNTRY_CODE_USA = 'USA';
