import type { AddressVerificationInfo, CheckoutAddress, SaveAddressResponse } from './addresses';
import type { CardType } from './cards';
import type { CheckoutSummary, ExpressPayments, PaymentAccount } from './checkoutRecords';
import type { GooglePayData, PayPalData } from './walletRecords';

export interface AddressRouteParams {
  /** Everything is picked up, so only a billing address is needed. */
  isOnlyBOPUS?: boolean;
  expressPaymentType?: ExpressPayments;
  payPalData?: PayPalData;
  initialAddress?: CheckoutAddress;
  /** The result, if the cart has already verified the address. */
  addressVerificationInfo?: AddressVerificationInfo;
  saveAddressResponse?: SaveAddressResponse;
}

export interface PaymentRouteParams {
  isOnlyBOPUS?: boolean;
  expressPaymentType?: ExpressPayments;
  payPalData?: PayPalData;
  googlePayData?: GooglePayData;
}

export type CheckoutRoutes = {
  AddressScreen: AddressRouteParams | undefined;
  PaymentScreen: PaymentRouteParams | undefined;
};

/** "LOYALTY" means that gift cards and rewards cover the total. */
export type PaymentMethod = 'CREDIT_CARD' | 'PAYPAL' | 'GOOGLEPAY' | 'APPLEPAY' | 'LOYALTY';

export interface GiftCardEntry {
  cardNumber: string;
  pin: string;
  captcha?: string;
}

export interface AddNewGiftCardRouteParams {
  /** Resolves to an error message if the card can't be added. */
  onSubmit: (card: GiftCardEntry) => Promise<string | undefined>;
  /** Called once the screen has closed. */
  onRemove: (card: PaymentAccount) => void;
  maxAllowedCardCount: number;
  /** The cards that are already applied to the order. */
  giftCards: PaymentAccount[];
}

export interface PayPalRouteParams {
  /** The page's address. If it is empty, `html` has the page itself. */
  url: string;
  html: string;
  /** Called when the page is closed. Only the back end knows whether the payment was approved. */
  onClose: () => void;
}

export interface OrderConfirmationRouteParams {
  email: string;
  /** One, or several joined by " & ". */
  orderNumber: string;
  selectedPaymentMethod: PaymentMethod;
  /** The only data of a card that may leave the payment screen. */
  cardType?: CardType | null;
  /** The order as the customer last saw it. */
  checkout: CheckoutSummary;
}
