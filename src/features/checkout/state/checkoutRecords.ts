import type { CheckoutAddress } from './addresses';

/** The wallets with which a checkout can begin. */
export const ExpressPayments = { PayPal: 'PAYPAL', GooglePay: 'GOOGLEPAY', ApplePay: 'APPLEPAY' } as const;
export type ExpressPayments = (typeof ExpressPayments)[keyof typeof ExpressPayments];

/** What the customer chose after the address was checked. */
export const AVSActionType = {
  CLEAR: 'VERIFICATION_CLEAR',
  USE_RECOMMENDED: 'VERIFICATION_USE_RECOMMENDED',
  USE_USER_INPUT: 'VERIFICATION_USE_USER_INPUT',
} as const;
export type AVSActionType = (typeof AVSActionType)[keyof typeof AVSActionType];

export const ShipmentMethod = {
  NDD: 'Next Day',
  Ground: 'Ground',
  Rush: 'Rush',
  Freight: 'Freight',
} as const;
export type ShipmentMethod = (typeof ShipmentMethod)[keyof typeof ShipmentMethod];

/** Where rewards stand at checkout. */
export const RewardsEligible = {
  INITIAL: 'INITIAL',
  NOT_QUALIFIED: 'NOT_QUALIFIED',
  ORDER_NOT_ELIGIBLE: 'ORDER_NOT_ELIGIBLE',
  QUALIFIED: 'QUALIFIED',
} as const;
export type RewardsEligible = (typeof RewardsEligible)[keyof typeof RewardsEligible];

/** The amounts of an order in dollars. */
export interface OrderTotals {
  subTotal: number;
  savings?: number;
  promotions?: number;
  corePrice?: number;
  shipping: number;
  stateBatteryTax?: number;
  tax: number;
  giftCardDiscount?: number;
  rewardsDiscount?: number;
  /** What is left to pay. */
  total: number;
  nddEligibleCount?: number;
}

/** A gift card or the rewards balance that pays a part of the order. */
export interface PaymentAccount {
  paymentMethod: 'GIFTCARD' | 'MERCHCARD' | 'LOYALTYCARD';
  /** By this the account is taken off the order again. */
  paymentRefToken: string;
  maskedAccountNumber: string;
  appliedAmount: number;
}

export interface CheckoutItem {
  imageUrl: string;
  partNumber: string;
  price: number;
  productName: string;
  prop65: boolean;
  quantity: number;
  skuNumber: string;
}

/** What is picked up together. */
export interface BopusGroup {
  totalQuantity: number;
  orderId: string;
  items: CheckoutItem[];
  shipmentId: string;
  shipmentType: string;
  shipmentMethod?: string;
  shippingDate?: string;
}

export interface GroupShippingOptions {
  shippingMethod: string;
  shippingMethodETA?: string;
  shippingMethodName: string;
}

/** What is sent together. */
export interface SthGroup {
  /** Its place among the groups that go the same way, from 1. */
  sthGroupNumber: number;
  totalQuantity: number;
  items: CheckoutItem[];
  orderId: string;
  shipmentId: string;
  shipmentType: string;
  /** Such as "201". */
  shippingMethodId: string;
  shippingOptions: GroupShippingOptions;
  shippingPrice: number;
}

export type PickUpAddress = Omit<CheckoutAddress, 'phoneNumber'>;
export type ShippingAddress = CheckoutAddress & { isMilitaryAddress?: boolean };

/** The order that is being checked out, as the server last described it. */
export interface CheckoutSummary {
  giftCards: PaymentAccount[];
  loyaltyCard?: PaymentAccount;
  bopus?: { groups: BopusGroup[]; pickUpAddress: PickUpAddress };
  billing: CheckoutAddress;
  summary: OrderTotals;
  /** Whether something is sent, even if nobody knows where to yet. */
  hasDelivery: boolean;
  /** Missing without an address. */
  sth?: {
    groups: SthGroup[];
    /** How many groups go each way. */
    sthGroupsCount: Record<string, number>;
    shippingAddress: ShippingAddress;
  };
  skusWithSDDSelected: string[];
  isSDD: boolean;
}

export interface ShippingMethodOption {
  /** Such as "201". */
  id: string;
  name: string;
  description: string;
  eta?: string;
  estimatedDeliveryDate?: string;
  amount?: number;
  amountAfterDiscount?: number;
  discounted?: boolean;
  selected?: boolean;
}

export interface OrderShipmentOption {
  availableShippingMethods: ShippingMethodOption[];
  orderId: string;
  selectedShippingMethodId: string;
  /** The `shipmentId` of the summary. */
  shippingGroupId: string;
}

export interface ShippingOptions {
  orderShipmentOptions: OrderShipmentOption[];
  oneShipment: boolean;
  shippingGroupMap: Record<string, OrderShipmentOption & { sddAvailable: boolean }>;
  sddAvailableForOrder: boolean;
  sddSelected: boolean;
}

export interface PaymentOptions {
  isRewardsEnabled: boolean;
  isPaypalEnabled: boolean;
  isGiftCardEnabled: boolean;
  giftCardsCount: number;
  isMerchantCardEnabled: boolean;
  merchCardsCount: number;
  /** Such as "VISA". */
  availableCards: string[];
  /** False when they couldn't be read, else missing. */
  paymentMethodsAvailable?: false;
}
