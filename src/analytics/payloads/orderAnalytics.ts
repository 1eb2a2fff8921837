import type { CartPayload, CartScreenPayload } from './cartPayload';

/** What reports read of a checkout: the record that every step of it returns. */
export interface CheckoutRecord {
  summary: { total: number; tax: number; shipping: number; promotions?: number };
  /** What is delivered. */
  sth?: { groups: readonly DeliveryGroup[] };
  /** What is picked up. */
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

/** What the cart and the checkout leave for the confirmation of the order, which empties all three after its view. */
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

/** The checkout of an order that has been placed. */
export const setCheckout = (order: CheckoutRecord | null) => {
  checkout = order;
};
export const getCheckout = () => checkout;
