import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { type CartUpdate, updateCart } from '@/features/cart/state/cartSlice';
import { prepareFulfillmentOptions } from './fulfillmentOptions';
import type { SkuFulfillmentOption } from './fulfillmentRecords';
import { useCartModification } from './useCartModification';

const option = (fulfillmentTypeId: number, availableQty: number) =>
  ({
    fulfillmentTypeId,
    groupTypeId: fulfillmentTypeId === 108 ? 108 : 101,
    available: true,
    availableQty,
  }) as SkuFulfillmentOption;
const fulfillmentOptions = prepareFulfillmentOptions([option(108, 2), option(107, 5), option(101, 40)]);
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
  const page = renderHook(() => useCartModification({ item, isDeliveryShown: true } as never), { wrapper });
  const tile = renderHook(() => useCartModification({ item } as never), { wrapper });
  const getType = () => page.result.current.selectedFulfillmentOpt?.fulfillmentTypeId;
  const add = () => act(() => page.result.current.addToQuantity(false));
  expect([getType(), page.result.current.maxQuantity]).toEqual([108, 2]);

  act(() => page.result.current.setSelectedFulfillmentOpt(fulfillmentOptions.at(-1)));
  expect([getType(), page.result.current.maxQuantity]).toEqual([107, 40]);
  for (let count = 1; count <= 5; count += 1) add();
  expect(getType()).toBe(107);
  add();
  expect(getType()).toBe(101);
  act(() => page.result.current.subFromQuantity(false));
  expect(getType()).toBe(107);

  // The page shows the delivery method and offers next day. The tile doesn't.
  holdInCart(2, 101);
  expect([getType(), page.result.current.buttonText]).toEqual([107, 'UPDATE CART']);
  expect(tile.result.current.buttonText).toBe('VIEW IN CART');

  // Same day is unavailable, and the store has fewer than the cart.
  holdInCart(3, 106);
  expect(getType()).toBe(107);
});
