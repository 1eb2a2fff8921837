import { setAppState } from '@/core/store/appSlice';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { DataCollectionLevel, Dynatrace } from '@/platform/vendors/dynatrace';
import { OneTrust } from '@/platform/vendors/oneTrust';
import { appId, oneTrustConsentStatus, oneTrustCookieCategories } from '../reporting/consentSettings';
import { notifyAboutError } from '../reporting/notifyAboutError';
import { updateAppsFlyerConsent } from './appsFlyer';

let latestCall = 0;

/** Sets what performance monitoring may collect. Without a status, reads the current consent. */
export async function setDynatraceCollectionLevel(status?: number): Promise<void> {
  const call = ++latestCall;
  const consent =
    status ?? (await OneTrust.getConsentStatusForCategory(oneTrustCookieCategories.performance));
  // The customer may have changed the consent while it was being read.
  if (call !== latestCall) return;
  const isGiven = consent === oneTrustConsentStatus.consentGiven;
  Dynatrace.applyUserPrivacyOptions(
    isGiven ? DataCollectionLevel.UserBehavior : DataCollectionLevel.Off,
    isGiven,
  );
}

/** The consent manager loads its texts and rules from here. */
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

/** Called once at launch, without waiting for it. Afterwards, a changed consent reaches the vendors at once. */
export async function initializeOneTrust(): Promise<void> {
  const { performance } = oneTrustCookieCategories;
  try {
    await OneTrust.startSDK(CDN_HOST, appId, 'EN', {}, false);
    // Uses `store` itself, as nothing else may have created it so early in the launch.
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

/** Shows the consents to the customer, who can change them. */
export const showOneTrustConsent = () => OneTrust.showPreferenceCenterUI({});

/** Read at launch, so that the screen doesn't move when the answer arrives. */
export const useOneTrustEnabledForRegion = (): boolean => useAppSelector(({ app }) => app.isConsentAsked);
