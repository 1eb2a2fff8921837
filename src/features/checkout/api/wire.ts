import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';
import type {
  CheckoutAddress,
  PaymentAccount,
  ShippingMethodOption,
  SkuQuantities,
} from '../state/checkoutRecords';

export interface CheckoutReply {
  /** None when there is nothing to check out. */
  orders?: CheckoutOrderReply[] | null;
  grandOrderPriceInfo: {
    subTotal: number;
    savingsPrice: number;
    promotionsPrice: number;
    corePrice: number;
    shippingPrice: number;
    taxPrice: number;
    stateAuthFees?: Record<string, number> | null;
  };
  grandPaymentAccountList?: PaymentAccount[] | null;
  totalPriceAfterGiftLoyaltyPayments: number;
}

export interface CheckoutOrderReply {
  orderType: string;
  orderId: string;
  billingAddress: CheckoutAddress;
  /** Of the store, when it is picked up. */
  shippingAddress?: (CheckoutAddress & { militaryAddress?: boolean }) | null;
  shipmentInfoList: ShipmentReply[];
}

export interface ShipmentReply {
  shipmentId: string;
  shipmentType: string;
  shipmentMethod?: string;
  shippingMethodId?: string;
  estimatedDeliveryDate?: string;
  shipmentPriceInfo?: { shippingPrice: number | string };
  lineItemList: CheckoutLineReply[];
}

export interface CheckoutLineReply {
  itemQuantity: string | number;
  selectedFulfillmentType: number;
  eligibleForNextDay?: boolean;
  productInfo: {
    skuId: string;
    partNumber: string;
    imageUrl?: string;
    skuDisplayName: string;
    prop65: boolean;
  };
  lineItemPriceInfo: { retailPrice: number; unitPrice?: number; discounted?: boolean };
}

export interface ShippingMethodReply extends Pick<
  ShippingMethodOption,
  'amount' | 'amountAfterDiscount' | 'discounted' | 'selected' | 'estimatedDeliveryDate'
> {
  shippingMethodId: string;
  shippingMethod: string;
  shippingMethodName: string;
  shippingMethodETA?: string;
}

export interface ShippingOptionsReply {
  oneShipment: boolean;
  /** Spelled like this by the back end. */
  orderSipmentOptionList: {
    orderId: string;
    shippingGroupId: string;
    selectedShippingMethodId: string;
    availableShippingMethods: ShippingMethodReply[];
  }[];
}

export interface PaymentOptionReply {
  paymentMethod: string;
  /** Some come as a text. */
  numberOfCardsAllowed?: number | string;
}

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
