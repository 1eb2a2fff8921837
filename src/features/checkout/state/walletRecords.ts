import type { CheckoutAddress } from './addresses';

/** A payment that was approved in the PayPal app. */
export interface PayPalData {
  token: string;
  deviceData: string;
}

/** A payment that was approved in Google Pay. */
export interface GooglePayData {
  token: string;
  /** The card's name in Google Pay. */
  cardLabel: string;
  /** Only if it was requested. */
  shippingAddress?: CheckoutAddress;
  billingAddress: CheckoutAddress;
  paymentSource: 'googlePay' | 'googlePayKeyed';
  /** Such as "VISA". */
  cardNetwork: string;
}
