import { askVendor } from './recorder';
import { confirmWalletPayment } from './walletSheet';

export interface PayPalLineItem {
  name: string;
  quantity: string;
  unitAmount: string;
  imageURL?: string;
  kind: 'debit' | 'credit';
}

interface OneTimePaymentRequest {
  clientToken: string;
  amount: string;
  /** Without them, PayPal shows only the amount. */
  lineItems?: PayPalLineItem[];
  /** The link by which PayPal returns to the app. */
  merchantAppLink: string;
  hasUserLocationConsent: boolean;
  isShippingAddressRequired: boolean;
  isShippingAddressEditable: boolean;
}

/** The payer and their shipping address. */
export interface OneTimePayment {
  nonce: string;
  firstName: string;
  lastName: string;
  email: string;
  phone?: string;
  shippingAddress?: {
    streetAddress?: string;
    extendedAddress?: string;
    locality: string;
    region: string;
    postalCode: string;
  };
}

/** Payments by the PayPal app. */
export const BraintreeModule = {
  /** Whether this build includes the module. PayPal's web page works without it. */
  isInBuild: () => askVendor('Braintree', 'isInBuild', [], false),
  collectDeviceData: (clientToken: string) =>
    askVendor<string | undefined>('Braintree', 'collectDeviceData', [clientToken], undefined),
  /** Rejects when the customer leaves PayPal, with "canceled" in the error's message. */
  async startOneTimePayment(request: OneTimePaymentRequest): Promise<OneTimePayment> {
    await confirmWalletPayment('PayPal', request.amount, request.isShippingAddressEditable);
    const answer = await askVendor<OneTimePayment | null>(
      'Braintree',
      'startOneTimePayment',
      [request],
      null,
    );
    if (!answer) throw new Error('PayPal has refused the payment.');
    return answer;
  },
};
