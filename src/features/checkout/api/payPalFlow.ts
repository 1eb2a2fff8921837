import { getBraintreePayPalEnabled } from '@/core/configuration/globalConfig';
import { getMonetateBraintree } from '@/core/configuration/monetateFlags';
import { PAYPAL_ERROR_MESSAGE } from '@/core/constants';
import { getState } from '@/core/store/storeAccess';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { BraintreeModule } from '@/platform/vendors/braintree';
import type { PayPalCheckoutResult } from './payPal';

/** Whether the PayPal app is used for the payment, and not PayPal's web page. */
export async function isPayPalAppUsed(): Promise<boolean> {
  const state = getState();
  const isWanted = getBraintreePayPalEnabled(state) || getMonetateBraintree(state);
  return !!isWanted && BraintreeModule.isInBuild();
}

/** Shows why a payment in the PayPal app failed, unless the customer cancelled it. */
export function showPayPalFailure(error: unknown): void {
  if (!String(error).includes('canceled')) showAlert('Kestrova', PAYPAL_ERROR_MESSAGE);
}

/** Resolves when the page is closed, whether the customer approved or cancelled the payment. */
export const openPayPalPage = ({ webViewUrl: url, html }: PayPalCheckoutResult) =>
  new Promise<void>((resolve) => {
    appNavigationContainerRef.navigate('PayPalModal', { url, html, onClose: resolve });
  });
