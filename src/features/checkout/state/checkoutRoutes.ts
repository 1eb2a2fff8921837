import type { AddressVerificationInfo, CheckoutAddress, SaveAddressResponse } from './addresses';
import type { CardType } from './cards';
import type { CheckoutSummary, ExpressPayments, PaymentAccount } from './checkoutRecords';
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

/** The ways to pay on the payment screen. With "LOYALTY", gift cards and rewards pay for everything. */
export type PaymentMethod = 'CREDIT_CARD' | 'PAYPAL' | 'GOOGLEPAY' | 'APPLEPAY' | 'LOYALTY';

export interface GiftCardEntry {
  cardNumber: string;
  pin: string;
  captcha?: string;
}

export interface AddNewGiftCardRouteParams {
  /** Resolves to a text when the card could not be added. */
  onSubmit: (card: GiftCardEntry) => Promise<string | undefined>;
  /** Called once the screen has closed. */
  onRemove: (card: PaymentAccount) => void;
  maxAllowedCardCount: number;
  /** Those that pay already. */
  giftCards: PaymentAccount[];
}

export interface PayPalRouteParams {
  /** PayPal's page by its address, or else by its text. */
  url: string;
  html: string;
  /** Called whichever way the page was left: only the back end knows how it went. */
  onClose: () => void;
}

export interface OrderConfirmationRouteParams {
  email: string;
  /** One, or several joined by " & ". */
  orderNumber: string;
  selectedPaymentMethod: PaymentMethod;
  /** Whose card has paid. Nothing else of a card leaves the payment screen. */
  cardType?: CardType | null;
  /** As the customer saw it last. */
  checkout: CheckoutSummary;
}
