import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';
import type { PaymentAccount } from '@/features/checkout/state/checkoutRecords';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartDiscount, OrderAddress, SkuQuantities } from '../state/cartRecords';

/** What is in the cart, and is checked out: the back end keeps what is picked up and what is delivered as two orders. */
export interface OrderDetailsReply {
  /** Missing, or none, when the cart is empty. */
  orders?: OrderReply[];
  /** Gift cards and the rewards balance. */
  grandPaymentAccountList?: PaymentAccount[] | null;
  totalPriceAfterGiftLoyaltyPayments: number;
  grandOrderPriceInfo: {
    totalPrice: number;
    itemTotalPrice?: number | null;
    subTotal: number;
    shippingPrice: number;
    taxPrice: number;
    promotionsPrice: number;
    savingsPrice: number;
    corePrice: number;
    stateAuthFees?: Record<string, number> | null;
  };
}

export interface OrderReply {
  orderType: string;
  orderId: string;
  shipmentInfoList: ShipmentReply[];
  promotionInfoList?: DiscountReply[];
  couponInfoList?: DiscountReply[];
  /** Of the store, when it is picked up. */
  shippingAddress?: (OrderAddress & { militaryAddress?: boolean }) | null;
  billingAddress?: OrderAddress | null;
}

export interface ShipmentReply {
  shipmentId: string;
  shipmentType: string;
  shipmentMethod?: string;
  shippingMethodId?: string;
  estimatedDeliveryDate?: string;
  shipmentPriceInfo?: { shippingPrice: number };
  lineItemList: LineReply[];
}

export type DiscountReply = Omit<CartDiscount, 'itemCount'>;

export interface LineReply {
  lineItemId: string;
  /** A whole number. */
  itemQuantity: string;
  selectedFulfillmentType: number;
  eligibleForNextDay?: boolean;
  vehicleSpecific: boolean;
  vehicleFit: boolean;
  vehicleDisplayName: string;
  vehicleId: string;
  discountsApplied?: string[] | null;
  configureDescription?: string;
  productInfo: {
    skuDisplayName: string;
    productId: string;
    partNumber: string;
    imageUrl?: string;
    skuId: string;
    brand: string;
    originalPartType: string;
    categoryLevel1: string;
    detailUrl: string;
    prop65: boolean;
  };
  lineItemPriceInfo: {
    discounted: boolean;
    /** Of one piece, like the core's; the other prices are the whole line's. */
    unitPrice: number;
    coreUnitPrice?: number;
    retailPrice: number;
    /** Only where old parts are taken back for a deposit. */
    corePrice?: number;
    discountPrice?: number | null;
  };
}

export interface LineAvailabilityReply {
  /** The line's id. */
  commerceItemId: string;
  fulfillmentOptions?: SkuFulfillmentOption[];
  sthFulfillmentTypes?: string;
}

export interface CartAvailabilityReply {
  lineItemFulfillmentOptions?: LineAvailabilityReply[];
  oneFulfillment?: boolean;
}

export interface VerificationReply {
  orderEligibleForCheckout?: boolean;
  verifyOrderErrorMessage?: { errorCodeDescription?: string } | null;
  lineItemErrorMessageList?: Record<string, LineError[]> | null;
}

export interface LineError {
  errorMessageKey?: string;
  errorCodeDescription?: string;
}

/** What there is to know of a small thing to take along, but for its price. */
export interface SkuAvailabilityReply {
  skuId: string;
  attributesInfoVO: {
    productId: string;
    productImage?: string;
    productTitle: string;
    productURL: string;
    productRepositoryId: string;
    originalPartTypeId: string;
    brandName: string;
  };
  availabilityInfoVO: SkuQuantities;
}

export type SkuPriceReply = Pick<SkuDetailsRecord, 'availabilityInfoVO' | 'skuPricingAndAvailability'>;
