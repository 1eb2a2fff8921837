import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';
import type { PaymentAccount } from '@/features/checkout/state/checkoutRecords';
import type { SkuFulfillmentOption } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartDiscount, OrderAddress, SkuQuantities } from '../state/cartRecords';

/** The cart, also during checkout. The back end keeps pickup and delivery as two orders. */
export interface OrderDetailsReply {
  /** Missing or empty when the cart is empty. */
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
  /** For pickup, the address of the store. */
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
  /** A whole number, sent as text. */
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
    /** The price of one piece, like `coreUnitPrice`. The other prices are for the whole line. */
    unitPrice: number;
    coreUnitPrice?: number;
    retailPrice: number;
    /** A deposit that is paid back for the old part. */
    corePrice?: number;
    discountPrice?: number | null;
  };
}

export interface LineAvailabilityReply {
  /** The line's id. */
  commerceItemId: string;
  fulfillmentOptions?: SkuFulfillmentOption[];
  /** The ids of the ways to ship the line, with commas between them: "101,102". */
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

/** An add-on without its price. */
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
