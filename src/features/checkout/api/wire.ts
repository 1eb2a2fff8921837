import type { SkuDetailsRecord } from '@/features/catalogue/api/wire';
import type { ShippingMethodOption, SkuQuantities } from '../state/checkoutRecords';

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
