import type { CheckoutAddress } from './addresses';

/** An approved payment of PayPal's own sheet. */
export interface PayPalData {
  token: string;
  deviceData: string;
}

/** What Google Pay's sheet gives for an approved payment. */
export interface GooglePayData {
  token: string;
  /** How the wallet calls the card. */
  cardLabel: string;
  /** Only when it was asked for. */
  shippingAddress?: CheckoutAddress;
  billingAddress: CheckoutAddress;
  paymentSource: 'googlePay' | 'googlePayKeyed';
  /** Such as "VISA". */
  cardNetwork: string;
}
