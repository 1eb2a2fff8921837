import { getBraintreePayPalEnabled } from '@/core/configuration/globalConfig';
import { getMonetateBraintree } from '@/core/configuration/monetateFlags';
import { PAYPAL_ERROR_MESSAGE } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { BraintreeModule } from '@/platform/vendors/braintree';
import type { PayPalCheckoutResult } from './payPal';

/** Whether customers pay in the PayPal app. All others pay on PayPal's page. */
export async function isPayPalAppUsed(): Promise<boolean> {
  const state = getState();
  const isWanted = getBraintreePayPalEnabled(state) || getMonetateBraintree(state);
  return !!isWanted && BraintreeModule.isInBuild();
}

/** For a payment in the PayPal app that has failed. Whoever has left it knows. */
export function showPayPalFailure(error: unknown): void {
  if (!String(error).includes('canceled')) showAlert('Kestrova', PAYPAL_ERROR_MESSAGE);
}

/** Resolves when the customer has left PayPal's page, whatever they have answered. */
export const openPayPalPage = ({ webViewUrl: url, html }: PayPalCheckoutResult) =>
  new Promise<void>((resolve) => {
    appNavigationContainerRef.navigate('PayPalModal', { url, html, onClose: resolve });
  });
