/*
 * Runs the cart hook against the app's store inside a navigation container, and checks which
 * delivery method it settles on as the quantity, the cart and the options change. Cart lines are
 * written straight to the store, and the rendered hooks pick them up from there. The store
 * outlives each test, so the second test uses another SKU than the line that the first leaves
 * behind.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { type CartUpdate, updateCart } from '@/features/cart/state/cartSlice';
import { prepareFulfillmentOptions } from './fulfillmentOptions';
import { FulfillmentMethod, type SkuFulfillmentOption } from './fulfillmentRecords';
import { useCartModification } from './useCartModification';

const { STOREORDER: PICKUP, SAMEDAY: SAME_DAY, NEXTDAY: NEXT_DAY, ONLINEORDER: HOME } = FulfillmentMethod;

const option = (fulfillmentTypeId: number, availableQty: number) =>
  ({
    fulfillmentTypeId,
    groupTypeId: fulfillmentTypeId === PICKUP ? PICKUP : HOME,
    available: true,
    availableQty,
  }) as SkuFulfillmentOption;
/**
 * The result is pickup, the placeholder for same day, next day with 5 and home delivery with 40,
 * so `at(-1)` below is home delivery.
 */
const fulfillmentOptions = prepareFulfillmentOptions([
  option(PICKUP, 2),
  option(NEXT_DAY, 5),
  option(HOME, 40),
]);
const item = { name: 'Brake Pads', skuNumber: '4711', fulfillmentOptions };

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <NavigationContainer>{children}</NavigationContainer>
  </Provider>
);

const holdInCart = (quantity: number, fulfillmentTypeId: number) =>
  act(
    () => void store.dispatch(updateCart({ productId: '4711', quantity, fulfillmentTypeId } as CartUpdate)),
  );

test('next day replaces home delivery while it has enough stock', () => {
  // Both hooks watch the same SKU and differ only in isDeliveryShown, so a line in the cart can
  // give them different buttons.
  const page = renderHook(() => useCartModification({ item, isDeliveryShown: true } as never), { wrapper });
  const tile = renderHook(() => useCartModification({ item } as never), { wrapper });
  const getType = () => page.result.current.selectedFulfillmentOpt?.fulfillmentTypeId;
  const add = () => act(() => page.result.current.addToQuantity(false));
  expect([getType(), page.result.current.maxQuantity]).toEqual([PICKUP, 2]);

  act(() => page.result.current.setSelectedFulfillmentOpt(fulfillmentOptions.at(-1)));
  // Home delivery was chosen, but next day has enough and replaces it, while the maximum stays at
  // the 40 of home delivery.
  expect([getType(), page.result.current.maxQuantity]).toEqual([NEXT_DAY, 40]);
  // Five pieces still fit the stock of next day, the sixth doesn't, and one less brings next day
  // back.
  for (let count = 1; count <= 5; count += 1) add();
  expect(getType()).toBe(NEXT_DAY);
  add();
  expect(getType()).toBe(HOME);
  act(() => page.result.current.subFromQuantity(false));
  expect(getType()).toBe(NEXT_DAY);

  // The page shows the delivery method and offers next day. The tile doesn't.
  holdInCart(2, HOME);
  expect([getType(), page.result.current.buttonText]).toEqual([NEXT_DAY, 'UPDATE CART']);
  expect(tile.result.current.buttonText).toBe('VIEW IN CART');

  // Same day is unavailable, and the store has fewer than the cart.
  holdInCart(3, SAME_DAY);
  expect(getType()).toBe(NEXT_DAY);
});

test.each([
  ['holds when the options are read again', [option(108, 2), option(106, 2)], 106],
  ['ends when it is no longer available', [option(108, 2)], 108],
])('the choice of the customer %s', (_, next, expected) => {
  // Each call builds new option objects, so after the rerender the choice can't be kept by
  // identity and has to be found again in the new list.
  const read = (options: SkuFulfillmentOption[]) => ({
    item: { name: 'Rotor', skuNumber: '4712', fulfillmentOptions: prepareFulfillmentOptions(options) },
  });
  const before = read([option(108, 2), option(106, 2)]);
  const page = renderHook((input) => useCartModification(input as never), { wrapper, initialProps: before });
  // Index 1 is same day, right after pickup. In the second case only its placeholder is left
  // there, so the selection returns to pickup.
  act(() => page.result.current.setSelectedFulfillmentOpt(before.item.fulfillmentOptions[1]));
  expect(page.result.current.selectedFulfillmentOpt?.fulfillmentTypeId).toBe(106);
  page.rerender(read(next));
  expect(page.result.current.selectedFulfillmentOpt?.fulfillmentTypeId).toBe(expected);
});
