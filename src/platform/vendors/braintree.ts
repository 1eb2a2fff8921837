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
  /** Without them PayPal shows the amount alone. */
  lineItems?: PayPalLineItem[];
  /** By this link PayPal leads back to the app. */
  merchantAppLink: string;
  hasUserLocationConsent: boolean;
  isShippingAddressRequired: boolean;
  isShippingAddressEditable: boolean;
}

/** Who has paid, and where they want it sent. */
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
  /** Whether the build has it at all. PayPal's page needs no module. */
  isInBuild: () => askVendor('Braintree', 'isInBuild', [], false),
  collectDeviceData: (clientToken: string) =>
    askVendor<string | undefined>('Braintree', 'collectDeviceData', [clientToken], undefined),
  /** Fails when the customer leaves PayPal, with "canceled" in the error's text. */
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
