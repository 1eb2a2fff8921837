import type { CartPayload, CartScreenPayload } from './cartPayload';
import type { CheckoutRecord } from './checkoutRecord';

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
