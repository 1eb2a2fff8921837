import { askVendor, recordVendorCall } from './recorder';
import { confirmWalletPayment } from './walletSheet';

export interface GooglePayPaymentRequest {
  transaction: {
    /** With two decimals. */
    totalPrice: string;
    totalPriceStatus: 'ESTIMATED';
    merchantOrderId: string;
  };
  shippingRequired: boolean;
}

export interface GooglePayAddress {
  name: string;
  address1: string;
  address2?: string;
  address3?: string;
  locality: string;
  administrativeArea: string;
  postalCode: string;
  phoneNumber?: string;
}

/** The wallet's answer, with the field names of its own documentation. */
export interface GooglePayPaymentData {
  email: string;
  shippingAddress?: GooglePayAddress;
  paymentMethodData: {
    description: string;
    info: {
      cardNetwork: string;
      assuranceDetails: { cardHolderAuthenticated: boolean };
      billingAddress: GooglePayAddress;
    };
    tokenizationData: { token: string };
  };
}

export const RNGooglePay = {
  initializeGooglePay: () => recordVendorCall('GooglePay', 'initializeGooglePay'),
  isReadyToPay: () => askVendor('GooglePay', 'isReadyToPay', [], false),
  /** Rejects when the customer leaves the wallet. */
  async requestPayment(request: GooglePayPaymentRequest): Promise<GooglePayPaymentData> {
    await confirmWalletPayment('Google Pay', request.transaction.totalPrice, request.shippingRequired);
    const answer = await askVendor<GooglePayPaymentData | null>(
      'GooglePay',
      'requestPayment',
      [request],
      null,
    );
    if (!answer) throw new Error('Google Pay has refused the payment.');
    return answer;
  },
};
