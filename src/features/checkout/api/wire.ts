/*
 * Types the back end's replies about shipping and payment options; they vanish at compile time, so
 * they don't check what really arrives.
 */
import type { ShippingMethodOption } from '../state/checkoutRecords';

/**
 * The picked fields follow `ShippingMethodOption`, so changing their types there changes this
 * reply too.
 */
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
  /** The misspelling is the back end's. */
  orderSipmentOptionList: {
    orderId: string;
    shippingGroupId: string;
    selectedShippingMethodId: string;
    availableShippingMethods: ShippingMethodReply[];
  }[];
}

export interface PaymentOptionReply {
  paymentMethod: string;
  numberOfCardsAllowed?: number;
}
