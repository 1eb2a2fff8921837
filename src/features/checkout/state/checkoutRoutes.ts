import type { AddressVerificationInfo, CheckoutAddress, SaveAddressResponse } from './addresses';
import type { ExpressPayments } from './checkoutRecords';
import type { GooglePayData, PayPalData } from './walletRecords';

export interface AddressRouteParams {
  /** Everything is picked up, so only the bill needs an address. */
  isOnlyBOPUS?: boolean;
  expressPaymentType?: ExpressPayments;
  payPalData?: PayPalData;
  initialAddress?: CheckoutAddress;
  /** What the cart has found out about the address already. */
  addressVerificationInfo?: AddressVerificationInfo;
  saveAddressResponse?: SaveAddressResponse;
}

export interface PaymentRouteParams {
  isOnlyBOPUS?: boolean;
  expressPaymentType?: ExpressPayments;
  payPalData?: PayPalData;
  googlePayData?: GooglePayData;
}

/** The steps of a checkout. */
export type CheckoutRoutes = {
  AddressScreen: AddressRouteParams | undefined;
  PaymentScreen: PaymentRouteParams | undefined;
};
