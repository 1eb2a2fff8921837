import { setAppState } from '@/core/store/appSlice';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { DataCollectionLevel, Dynatrace } from '@/platform/vendors/dynatrace';
import { OneTrust } from '@/platform/vendors/oneTrust';
import { appId, oneTrustConsentStatus, oneTrustCookieCategories } from '../reporting/consentSettings';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { updateAppsFlyerConsent } from './appsFlyer';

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

/** Where the consent manager gets its texts and rules. */
const CDN_HOST = 'consent-cdn.kestrova.example';

interface DomainInfo {
  RuleSet?: { Global?: boolean; States?: { us?: string[] } }[];
  regionCode?: string;
}

function hasRules({ RuleSet: rules = [], regionCode = '' }: DomainInfo): boolean {
  if (rules.length === 1 && rules[0]?.Global) return true;
  const states = rules.flatMap(({ States }) => States?.us ?? []);
  return states.some((state) => state.toLowerCase() === regionCode.toLowerCase());
}

async function readRules(): Promise<void> {
  const info = JSON.parse(await OneTrust.getDomainInfo()) as DomainInfo;
  store.dispatch(setAppState({ isConsentAsked: hasRules(info) }));
}

/** Started once at launch; nobody waits for it. From then on a change of mind reaches the vendors at once. */
export async function initializeOneTrust(): Promise<void> {
  const { performance } = oneTrustCookieCategories;
  try {
    await OneTrust.startSDK(CDN_HOST, appId, 'EN', {}, false);
    // Nothing else may have made the store yet, so early in the launch.
    store.dispatch(setAppState({ oneTrustInitialized: true }));
    setDynatraceCollectionLevel().catch(notifyAboutError);
    readRules().catch(notifyAboutError);
    OneTrust.setBroadcastAllowedValues([performance]);
    OneTrust.listenForConsentChanges(performance, (_, status) => {
      void setDynatraceCollectionLevel(status);
      updateAppsFlyerConsent(status);
    });
  } catch (error) {
    notifyAboutError(error);
  }
}

/** Lets the customer see and change the consents. */
export const showOneTrustConsent = () => OneTrust.showPreferenceCenterUI({});

/** Known since the launch: a screen that asked for it itself would first be drawn without, and then move. */
export const useOneTrustEnabledForRegion = (): boolean => useAppSelector(({ app }) => app.isConsentAsked);
