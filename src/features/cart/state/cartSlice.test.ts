/*
 * Runs the cart reducer directly on plain actions, without a store, and compares whole states so
 * that an unintended change to another field also fails.
 */
import type { FullCartData } from './cartRecords';
import { cartReducer, initialState, updateCart, updateCartObject, type CartUpdate } from './cartSlice';

/**
 * The price is for one item: 3 × 4.35 gives the expected `totalPrice` of 13.05.
 */
const pads: CartUpdate = {
  productId: '110222',
  quantity: 3,
  cartCount: 4,
  fulfillmentTypeId: 108,
  price: 4.35,
  brand: 'Clearlane',
  repositoryPartTypeId: '61',
  partNumber: 'DL-914',
  availableQuantity: 8,
};
/**
 * The cast allows a partial cart, as the reducer stores this object without reading it.
 */
const fullCartData = { count: 4 } as FullCartData;

test('an added item replaces its own entry and leaves the rest of the cart alone', () => {
  const before = cartReducer(
    cartReducer(initialState, updateCart({ ...pads, productId: '7' })),
    updateCartObject({ fullCartData }),
  );
  const after = cartReducer(before, updateCart(pads));

  // Spreading `before` proves that `fullCartData` and the other entry survive.
  expect(after).toEqual({ ...before, cart: { '7': before.cart['7'], '110222': after.cart['110222'] } });
  expect(after.cart['110222']).toEqual({
    count: 3,
    fulfillmentTypeId: 108,
    totalPrice: '13.05',
    corePrice: '0',
    brand: 'Clearlane',
    discountPrice: '',
    originalPartTypeId: '',
    repositoryPartTypeId: '61',
    partNumber: 'DL-914',
    availableQuantity: 8,
  });
});

test('an empty cart clears the lines, but a new count alone keeps them', () => {
  const filled = cartReducer(initialState, updateCart(pads));

  expect(cartReducer(filled, updateCartObject({ cartCount: 9 }))).toEqual({ ...filled, cartCount: 9 });
  // The `cart` key is present but undefined, which differs from leaving it out as above.
  expect(cartReducer(filled, updateCartObject({ cart: undefined, cartCount: 0 }))).toEqual({
    ...initialState,
    cartCount: 0,
  });
});
