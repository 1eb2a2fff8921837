import { isConsentRefused, oneTrustConsentStatus } from '@/analytics/reporting/consentSettings';
import { setAppState } from '@/core/store/appSlice';
import { dispatch, getState } from '@/core/store/storeAccess';
import { AppsFlyer } from '@/platform/vendors/appsFlyer';

/** The events of the attribution service. Lists have one entry for each item. */
interface AttributionEvents {
  af_content_view: { af_price: string; af_content: string; af_content_id: string; af_content_type: string };
  af_search: { af_search_string: string };
  af_list_view: { af_content_list: string[] };
  af_add_to_cart: {
    af_price: string | undefined;
    af_content: string;
    af_content_id: string;
    af_content_type: string | undefined;
    af_quantity: string;
  };
  remove_from_cart: { af_content_id: string; af_content_type: string };
  af_initiated_checkout: {
    af_price: string[];
    af_content_id: string[];
    af_content_type: string[];
    af_quantity: number;
  };
  af_purchase: {
    /** The subtotal. */
    af_revenue: number;
    /** The total. */
    af_price: number;
    af_quantity: number;
    af_order_id: string;
  };
  af_successful_login: { af_ATG_profile_id: string; af_rewardsid: string | null | undefined };
  af_complete_registration: { af_registration_method: 'email' };
}

/** Callers don't wait for it, and it never rejects. */
export async function logAppsFlyerEvent<Name extends keyof AttributionEvents>(
  name: Name,
  values: AttributionEvents[Name],
): Promise<void> {
  const isRefused = await isConsentRefused('performance').catch(() => true);
  if (!isRefused) AppsFlyer.logEvent(name, { ...values });
}

/**
 * Starts or stops the attribution service according to the customer's consent. Does nothing before the service is
 * initialised.
 */
export function updateAppsFlyerConsent(status: number): void {
  const { appsFlyerInitialized, appsFlyerStarted, appsFlyerStopped } = getState().app;
  if (!appsFlyerInitialized) return;
  if (status === oneTrustConsentStatus.consentGiven) {
    if (appsFlyerStopped) AppsFlyer.stop(false);
    AppsFlyer.startSdk();
    dispatch(setAppState({ appsFlyerStarted: true, appsFlyerStopped: false }));
  } else if (appsFlyerStarted) {
    AppsFlyer.stop(true);
    dispatch(setAppState({ appsFlyerStopped: true }));
  }
}
