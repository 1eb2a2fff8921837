import type { CheckoutAddress } from './addresses';

/** Wallets that can start a checkout from the cart. */
export const ExpressPayments = { PayPal: 'PAYPAL', GooglePay: 'GOOGLEPAY', ApplePay: 'APPLEPAY' } as const;
export type ExpressPayments = (typeof ExpressPayments)[keyof typeof ExpressPayments];

/** The customer's answer after the address verification (AVS). */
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

/** Whether rewards can pay for the order. */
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
  /** The amount left to pay. */
  total: number;
  nddEligibleCount?: number;
}

/** A gift card or the rewards balance that pays a part of the order. */
export interface PaymentAccount {
  paymentMethod: 'GIFTCARD' | 'MERCHCARD' | 'LOYALTYCARD';
  /** Identifies the account when it is removed from the order. */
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

/** Items that are picked up together. BOPUS is "buy online, pick up in store". */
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

/** Items that are shipped together. STH is "ship to home". */
export interface SthGroup {
  /** Counts the groups with the same shipping method, from 1. */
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

/** The open order, as the back end last returned it. */
export interface CheckoutSummary {
  giftCards: PaymentAccount[];
  loyaltyCard?: PaymentAccount;
  bopus?: { groups: BopusGroup[]; pickUpAddress: PickUpAddress };
  billing: CheckoutAddress;
  summary: OrderTotals;
  /** True also while there is no shipping address yet. */
  hasDelivery: boolean;
  /** Missing if nothing is shipped, or if there is no shipping address yet. */
  sth?: {
    groups: SthGroup[];
    /** The number of groups for each shipping method. */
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
  /** The same as `shipmentId` in the groups of the summary. */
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
  /** False if the options couldn't be loaded, else missing. */
  paymentMethodsAvailable?: false;
}
