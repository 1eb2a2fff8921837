import { toPhoneDigits, toZip5 } from '@/core/formatters';
import { type GooglePayAddress, type GooglePayPaymentData, RNGooglePay } from '@/platform/vendors/googlePay';
import type { AddressActionType, CheckoutAddress } from '../state/addresses';
import type { CheckoutSummary } from '../state/checkoutRecords';
import { createOrderId } from '../state/orderIds';
import type { GooglePayData } from '../state/walletRecords';
import { postAddress } from './addressApi';

const GooglePayBridge = {
  initializeGooglePay: () => RNGooglePay.initializeGooglePay(),

  canMakePayments: () => RNGooglePay.isReadyToPay().catch(() => false),

  /** Rejects when the customer closes the sheet. */
  proceedPayment: ({
    checkout,
    shippingRequired,
  }: {
    checkout: Pick<CheckoutSummary, 'summary'>;
    shippingRequired: boolean;
  }) =>
    RNGooglePay.requestPayment({
      transaction: {
        totalPrice: checkout.summary.total.toFixed(2),
        totalPriceStatus: 'ESTIMATED',
        merchantOrderId: createOrderId(),
      },
      shippingRequired,
    }),
};

export default GooglePayBridge;

export function mapGooglePayAddress(address: GooglePayAddress, email: string): CheckoutAddress {
  const [firstName = '', ...lastNames] = address.name.split(' ');
  return {
    firstName,
    lastName: lastNames.join(' '),
    address1: address.address1,
    address2: `${address.address2 ?? ''} ${address.address3 ?? ''}`.trim(),
    city: address.locality,
    state: address.administrativeArea,
    postalCode: toZip5(address.postalCode),
    phoneNumber: toPhoneDigits(address.phoneNumber),
    email,
  };
}

export function mapGooglePayResponse(
  { email, shippingAddress, paymentMethodData }: GooglePayPaymentData,
  withShipping = false,
): GooglePayData {
  const { description, info, tokenizationData } = paymentMethodData;
  return {
    token: tokenizationData.token,
    cardLabel: description,
    cardNetwork: info.cardNetwork === 'AMEX' ? 'AMERICANEXPRESS' : info.cardNetwork,
    paymentSource: info.assuranceDetails.cardHolderAuthenticated ? 'googlePay' : 'googlePayKeyed',
    billingAddress: mapGooglePayAddress(info.billingAddress, email),
    ...(withShipping && shippingAddress && { shippingAddress: mapGooglePayAddress(shippingAddress, email) }),
  };
}

/** Lets the customer approve the payment in Google Pay. Null if they close its sheet. */
export const openGooglePay = (
  checkout: Pick<CheckoutSummary, 'summary'>,
  withShipping = false,
): Promise<GooglePayData | null> =>
  GooglePayBridge.proceedPayment({ checkout, shippingRequired: withShipping })
    .then((answer) => mapGooglePayResponse(answer, withShipping))
    .catch(() => null);

/** Sets an address from Google Pay. Resolves to an error message, which is empty after a success. */
export async function postGooglePayAddress(
  address: CheckoutAddress,
  actionType: AddressActionType,
): Promise<string> {
  const { isValid, errorDetails } = await postAddress(address, actionType);
  if (isValid) return '';
  const name = actionType === 'billing' ? 'billing' : 'shipping';
  return errorDetails?.join(', ') || `There was an error when processing ${name} address`;
}
