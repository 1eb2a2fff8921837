import { oneTrustConsentStatus, oneTrustCookieCategories } from '@/analytics/reporting/consentSettings';
import { DataCollectionLevel, Dynatrace } from '@/platform/vendors/dynatrace';
import { OneTrust } from '@/platform/vendors/oneTrust';

let calls = 0;

/** Lets performance monitoring collect what the customer allows. Without a status it asks for the current one. */
export async function setDynatraceCollectionLevel(status?: number): Promise<void> {
  const call = ++calls;
  const consent =
    status ?? (await OneTrust.getConsentStatusForCategory(oneTrustCookieCategories.performance));
  // The customer may have decided anew while the question was under way.
  if (call !== calls) return;
  const isGiven = consent === oneTrustConsentStatus.consentGiven;
  Dynatrace.applyUserPrivacyOptions(
    isGiven ? DataCollectionLevel.UserBehavior : DataCollectionLevel.Off,
    isGiven,
  );
}
