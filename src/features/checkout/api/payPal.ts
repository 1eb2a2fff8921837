import { getErrorMessage } from '@/analytics/reporting/errorText';
import { notifyAboutError, notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { merchantAppLink } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { toPhoneDigits, toZip5 } from '@/core/formatters';
import { getRequest, postExternalUrl, postRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import { hasPermission } from '@/platform/geolocation';
import { BraintreeModule, type OneTimePayment } from '@/platform/vendors/braintree';
import type { CheckoutAddress } from '../state/addresses';
import type { OrderTotals } from '../state/checkoutRecords';
import { mapFullCartDataToPayPalLineItems } from '../state/payPalItems';

/** PayPal's page for approving a payment, or an error message. */
export interface PayPalCheckoutResult {
  /** The page's address. If it is empty, `html` has the page itself. */
  webViewUrl: string;
  html: string;
  /** The back end needs both to verify the payment afterwards. */
  orderId: string;
  payload: string;
  error: string;
}

interface LookupReply {
  acsURL: string;
  payload: string;
  orderId: string;
}

const noPage = (error: string): PayPalCheckoutResult => ({
  webViewUrl: '',
  html: '',
  orderId: '',
  payload: '',
  error,
});

/** PayPal's page redirects here at the end. */
export const getPayPalReturnUrl = () => `${ServiceModuleBridge.kvUrl}/cartpaypalauth`;

/** Requests PayPal's page for approving the payment. Express payments start in the cart. Never rejects. */
export async function startPayPalCheckout(isExpress = false): Promise<PayPalCheckoutResult> {
  try {
    const lookup = postRequest<LookupReply>(URLBuilderNew.payPalLookupUrl(), {
      isCheckoutPageCall: !isExpress,
    });
    const { acsURL, payload, orderId } = await withTimeout(lookup);
    // The payment can't be verified without them.
    if (!orderId || !payload) return noPage('Ooops, something went wrong!');
    const form = { MD: '', PaReq: payload, TermUrl: getPayPalReturnUrl() };
    const reply = await withTimeout(
      postExternalUrl<string | { data?: string; requestUrl?: string }>(acsURL, form, true),
    );
    const { data, requestUrl } = typeof reply === 'string' ? {} : reply;
    if (data?.toLowerCase().includes('invalid request, contact merchant'))
      return noPage('Something went wrong, please try again.');
    return {
      webViewUrl: requestUrl ? ServiceModuleBridge.payPalUrl + requestUrl : '',
      html: typeof reply === 'string' ? reply : '',
      orderId,
      payload,
      error: '',
    };
  } catch (error) {
    notifyAboutError(`startPayPalCheckout request: ${getErrorMessage(error)}`);
    return noPage('Something went wrong while requesting payment details. Please try again.');
  }
}

/** Asks the back end whether the customer approved or cancelled the payment on PayPal's page. */
export async function verifyPayPalPaymentStatus(
  orderId: string,
  payload: string,
  isExpress = true,
): Promise<{ isCancelled: boolean }> {
  try {
    const body = { isCheckoutPageCall: !isExpress, orderId, payload };
    const { canceled } = await withTimeout(
      postRequest<{ canceled: boolean }>(URLBuilderNew.payPalAuthenticateUrl(), body),
    );
    return { isCancelled: canceled };
  } catch (error) {
    notifyAboutFailure('verifyPayPalService', error, { isExpress, orderId });
    throw error;
  }
}

export const getClientToken = async (): Promise<string> =>
  (await getRequest<{ clientToken: string }>(URLBuilderNew.payPalClientTokenUrl())).clientToken;

export interface OneTimePaymentOptions {
  /** In dollars. */
  amount: number;
  cartData: FullCartData;
  /** Only at checkout, where PayPal must not change the address. */
  checkoutData?: OrderTotals;
}

export type OneTimePaymentResult = OneTimePayment & { deviceData?: string };

/** Lets the customer approve the payment in the PayPal app. Rejects if they cancel, with "canceled" in the error's text. */
export async function startOneTimePayment({
  amount,
  cartData,
  checkoutData,
}: OneTimePaymentOptions): Promise<OneTimePaymentResult> {
  try {
    const clientToken = await getClientToken();
    const deviceData = await BraintreeModule.collectDeviceData(clientToken).catch(() => undefined);
    const payment = await BraintreeModule.startOneTimePayment({
      clientToken,
      amount: amount.toFixed(2),
      lineItems: mapFullCartDataToPayPalLineItems(cartData, checkoutData),
      merchantAppLink,
      hasUserLocationConsent: await hasPermission(),
      isShippingAddressRequired: true,
      isShippingAddressEditable: !checkoutData,
    });
    return { ...payment, deviceData };
  } catch (error) {
    notifyAboutError(error);
    throw error;
  }
}

/** The payer's name and contact data, with the shipping address from PayPal. */
export const mapNonceToCheckoutAddress = ({
  shippingAddress,
  firstName,
  lastName,
  phone,
  email,
}: OneTimePaymentResult): CheckoutAddress => ({
  address1: shippingAddress?.streetAddress ?? '',
  address2: shippingAddress?.extendedAddress ?? '',
  city: shippingAddress?.locality ?? '',
  state: shippingAddress?.region ?? '',
  postalCode: toZip5(shippingAddress?.postalCode),
  firstName,
  lastName,
  phoneNumber: toPhoneDigits(phone),
  email,
});
