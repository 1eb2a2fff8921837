import { getErrorMessage } from '@/analytics/reporting/failureTexts';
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

/** PayPal's page on which the customer approves a payment, or why there is none. */
export interface PayPalCheckoutResult {
  /** Its address, or else its text. */
  webViewUrl: string;
  html: string;
  /** By these two the back end knows the payment afterwards. */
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

/** Where PayPal sends the customer back to. */
export const getPayPalReturnUrl = () => `${ServiceModuleBridge.kvUrl}/cartpaypalauth`;

/** Asks for PayPal's page. Express payments begin in the cart. Never fails. */
export async function startPayPalCheckout(isExpress = false): Promise<PayPalCheckoutResult> {
  try {
    const lookup = postRequest<LookupReply>(URLBuilderNew.payPalLookupUrl(), {
      isCheckoutPageCall: !isExpress,
    });
    const { acsURL, payload, orderId } = await withTimeout(lookup);
    // Nobody could ever find out how it went.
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

/** How the customer has left PayPal's page. */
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
  /** Dollars. */
  amount: number;
  cartData: FullCartData;
  /** From checkout, where the address is settled. */
  checkoutData?: OrderTotals;
}

export type OneTimePaymentResult = OneTimePayment & { deviceData?: string };

/** Lets the customer pay in the PayPal app. Fails also when they leave it: then "canceled" is in the error's text. */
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

/** Who has paid, as checkout sends an address. */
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
