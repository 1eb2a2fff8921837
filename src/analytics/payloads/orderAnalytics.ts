import type { CartPayload, CartScreenPayload } from './cartPayload';

/** The fields of a checkout that analytics needs. Every step of the checkout returns them. */
export interface CheckoutRecord {
  summary: { total: number; tax: number; shipping: number; promotions?: number };
  /** The groups that are delivered. */
  sth?: { groups: readonly DeliveryGroup[] };
  /** The groups that are picked up. */
  bopus?: { groups: readonly PickupGroup[] };
}

interface DeliveryGroup {
  orderId: string;
  shipmentId: string;
  shippingPrice: number;
  shippingOptions: { shippingMethodName: string };
}

interface PickupGroup {
  orderId: string;
  shipmentId: string;
  shipmentMethod?: string;
}

/** Saved by the cart and the checkout for the confirmation of the order, which clears all three after its view. */
let cartData: CartScreenPayload | null = null;
let checkoutData: CartPayload | null = null;
let checkout: CheckoutRecord | null = null;

export const setCartData = (payload: CartScreenPayload | null) => {
  cartData = payload;
};
export const getCartData = () => cartData;

export const setCheckoutData = (payload: CartPayload | null) => {
  checkoutData = payload;
};
export const getCheckoutData = () => checkoutData;

/** The checkout of a placed order. */
export const setCheckout = (order: CheckoutRecord | null) => {
  checkout = order;
};
export const getCheckout = () => checkout;
