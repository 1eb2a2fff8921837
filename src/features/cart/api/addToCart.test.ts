/*
 * Runs the cart functions against a test back end and compares the store with what the customer
 * should see. The tests share one shop and one store, and each starts as a guest with a vehicle,
 * unless it resets the shop to a member. Replies can be set to fail, come late or get lost, to
 * show that an addition is neither dropped nor counted twice.
 */
import { settle, startTestShop, until } from '@/core/http/testShop';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { store } from '@/core/store/store';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { allProducts } from '../../../../backend/world/catalogue/products';
import { stockAt, stockOnline } from '../../../../backend/world/catalogue/stock';
import { addOneMore } from '../state/addOneMore';
import { clearCart, updateCartObject } from '../state/cartSlice';
import { getAllPersistentCartItems, ProductRecommendationTypes } from '../state/persistentCart';
import { addItemsToCart } from './addItemsToCart';
import { addToCart } from './addToCart';
import { changeOrderType, removeItem, updateItemQuantity } from './lineApi';
import { ensureCartIsLoaded, getCartItems } from './getCartItems';
import { getRewardsEligibility } from './getRewardsEligibility';

const { STOREORDER: PICKUP, ONLINEORDER: HOME } = FulfillmentMethod;

const ITEM = '/ecomm/b2c/order/v4/item';
const DETAILS = '/ecomm/b2c/order/v4/details';
const MINI_CART = '/ecomm/b2c/v1/order/mini-cart';
const storeNumber = '2107';
const productRecommendationType = ProductRecommendationTypes.KESTROVA;

/**
 * Both parts have more than 5 pieces in the store and more than 20 online, and aren't freight. The
 * small quantities in the tests therefore don't run into the stock, for pickup or for home
 * delivery.
 */
const [oil, filter] = allProducts().filter(
  (part) => stockAt(part, storeNumber) > 5 && stockOnline(part) > 20 && !part.shelf.partType.isFreight,
) as [ReturnType<typeof allProducts>[0], ReturnType<typeof allProducts>[0]];

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop({ getCartItems });
});
// The store outlives a test, so its cart is emptied and read again for the new visitor. The
// requests are cleared last, so that this read isn't counted in a test.
beforeEach(async () => {
  await shop.reset('guest with a vehicle and a store');
  store.dispatch(clearCart());
  await getCartItems();
  shop.backEnd.clearRequests();
});
afterAll(() => shop.backEnd.stop());

const cart = () => store.getState().cart;
const lines = () => Object.entries(cart().cart).map(([sku, { count }]) => [sku, count]);
const sent = (method: string) => shop.sentTo(ITEM).filter((request) => request.method === method);

/**
 * `quantity` is the new total of the line, not the number to add. `more` is spread last, so it can
 * replace any of the defaults.
 */
const add = (part = oil, quantity = '1', more: Partial<Parameters<typeof addToCart>[0]> = {}) =>
  addToCart({
    item: {
      skuNumber: part.sku,
      parentProductId: part.productId,
      price: String(part.price),
      partNumber: part.partNumber,
    },
    quantity,
    storeNumber,
    fulfillmentTypeId: HOME,
    productRecommendationType,
    ...more,
  });

test('adds a part, changes its quantity and removes it', async () => {
  const addMonetateEvent = jest.fn();
  await add(oil, '1', { addMonetateEvent });
  // The store has the line at once, before the whole cart is read.
  expect(cart()).toMatchObject({ cartCount: 1, cart: { [oil.sku]: { count: 1, fulfillmentTypeId: HOME } } });
  expect(sent('POST')[0]!.body).toEqual({
    fulfillmentTypeId: HOME,
    productId: oil.productId,
    quantity: '1',
    skuId: oil.sku,
    storeNumber,
    vehicleId: '0',
  });
  expect(addMonetateEvent).toHaveBeenCalledWith('cart');
  expect(await getAllPersistentCartItems()).toEqual({ [oil.sku]: { productRecommendationType } });

  await add(oil, '3', { isUpdatingCartItem: true });
  await add(filter);
  await until(() => shop.sentTo(MINI_CART).length >= 3);
  // 3 of the oil and 1 of the filter. The "3" replaced the earlier 1; added to it, the count would
  // be 5.
  expect(cart().cartCount).toBe(4);
  // A total of "0" removes the line.
  await add(oil, '0', { isUpdatingCartItem: true });
  await getCartItems();
  expect(lines()).toEqual([[filter.sku, 1]]);
});

test('a failed add rejects with a text for the customer, and the cart stays the same', async () => {
  // The back end rejects 100 with a text of its own, which is passed on. The dropped request below
  // has no such text, so the general one is used.
  await expect(add(oil, '100')).rejects.toThrow('You can buy at most 99 of one product.');
  shop.backEnd.reply({ path: ITEM, drop: true });
  await expect(add()).rejects.toThrow('Hmm... Something went wrong. Please try again later.');
  expect(lines()).toEqual([]);
});

test('after a conflict the app takes over the store that was chosen on another phone', async () => {
  await shop.reset('member with a vehicle and a store');
  await fetchUserHeaderDetailsData();
  // Changes the store in the back end alone, so the app still has the old one when the conflict
  // comes.
  shop.backEnd.state.visitor.customer!.shoppingData.storeNumber = '2115';
  shop.backEnd.reply({ path: ITEM, status: 409, times: 1 });
  await expect(add()).rejects.toThrow('not available');
  // The add may reject before the new store has been taken over, so the test waits for it.
  await until(() => getStoreId(store.getState()) === '2115');
});

test('an add counts exactly once when its answer is lost, the cart can’t be read or the session has expired', async () => {
  // The back end makes the change, but the app gets no answer. The count must be 1: 0 would be a
  // lost add, and 2 a repeated one.
  shop.backEnd.reply({ path: ITEM, loseAnswer: true, times: 1 });
  await add();
  expect(lines()).toEqual([[oil.sku, 1]]);

  shop.backEnd.reply({ path: MINI_CART, status: 500, times: 1 });
  await add(filter);
  // 1 oil and 1 filter, although the mini cart couldn't be read after the second add.
  expect(cart().cartCount).toBe(2);

  shop.backEnd.expireSession();
  await settle(add(oil, '2', { isUpdatingCartItem: true }));
  await getCartItems();
  expect(lines()).toEqual([
    [oil.sku, 2],
    [filter.sku, 1],
  ]);
});

test('a cart that can’t be read isn’t treated as empty', async () => {
  await shop.reset('member with a full cart');
  await fetchUserHeaderDetailsData();
  // Removes the full cart from the store, so that `ensureCartIsLoaded` has to read it.
  store.dispatch(updateCartObject({ fullCartData: null }));
  shop.backEnd.reply({ path: DETAILS, status: 500 });
  expect(await settle(ensureCartIsLoaded())).toBe(false);
  shop.backEnd.clearReplies();
  expect(await ensureCartIsLoaded()).toBe(true);
});

test('adding a part again after a lost answer doesn’t add a second one', async () => {
  const addOne = () =>
    addOneMore(oil.sku, (quantity) =>
      add(oil, String(quantity)).then(
        () => true,
        () => false,
      ),
    );
  // Without `times`, both replies stay in force until they are cleared. The part gets into the
  // cart, but the app can neither see the answer nor read the cart to find out.
  shop.backEnd.reply({ path: ITEM, loseAnswer: true });
  shop.backEnd.reply({ path: DETAILS, drop: true });
  expect(await settle(addOne())).toBe(false);
  shop.backEnd.clearReplies();
  await getCartItems(); // another screen may have read the cart, but the customer has only seen the error
  // The cart already holds 1, but the customer saw an error and presses again, so the total must
  // stay 1. After this success the next press counts as a new one and gives 2.
  expect(await addOne()).toBe(true);
  expect(lines()).toEqual([[oil.sku, 1]]);
  expect(await addOne()).toBe(true);
  expect(lines()).toEqual([[oil.sku, 2]]);
});

test('a cart read that started before a change doesn’t undo it', async () => {
  // Holds back the read for 150 ms, so that the add takes place while the read is still open.
  shop.backEnd.reply({ path: DETAILS, delayMs: 150, times: 1 });
  const reading = getCartItems();
  await add();
  await reading;
  expect(lines()).toEqual([[oil.sku, 1]]);
  // The full cart must contain the part too, not just the short list of lines.
  expect(cart().fullCartData?.count).toBe(1);
});

test('an add times out, but still shows when its answer comes late', async () => {
  // 600 ms is longer than the app waits for an answer here, so the add rejects first. The late
  // answer must still put the line into the cart.
  shop.backEnd.reply({ path: ITEM, delayMs: 600, times: 1 });
  await expect(settle(add())).rejects.toThrow('Hmm... Something went wrong');
  expect(lines()).toEqual([]);
  await until(() => lines().length === 1);
  expect(cart().cartCount).toBe(1);
});

test('adds several parts together, or none and says which one was rejected', async () => {
  const toLine = (part: typeof oil) => ({
    fulfillmentTypeId: HOME,
    productId: part.productId,
    quantity: 1,
    skuId: part.sku,
    storeNumber,
  });
  // The filter is over the limit, so the oil must not be added either. The count of 2 at the end
  // proves this, as a leftover oil would make it 3.
  expect(
    await addItemsToCart([toLine(oil), { ...toLine(filter), quantity: 100 }], productRecommendationType),
  ).toBe(`${filter.title}: You can buy at most 99 of one product.`);
  expect(await addItemsToCart([toLine(oil), toLine(filter)], productRecommendationType)).toBeUndefined();
  expect(cart().cartCount).toBe(2);
});

test('changes a cart line, and resolves to the error of a rejected change', async () => {
  await add();
  await getCartItems();
  const line = () => cart().fullCartData!.products[0]!.items[0]!;
  const { id: productId, commerceId, skuNumber: skuId } = line();
  const change = { productId, skuId, storeNumber, vehicleId: '', fulfillmentTypeId: HOME };

  // Undefined stands for success. A rejected change resolves to an object that names the cart
  // line, so the caller needs no catch.
  expect(await updateItemQuantity({ ...change, commerceItemId: commerceId, quantity: 2 })).toBeUndefined();
  expect(await updateItemQuantity({ ...change, commerceItemId: commerceId, quantity: 100 })).toEqual({
    errorMessage: 'You can buy at most 99 of one product.',
    errorItem: commerceId,
  });
  expect(await changeOrderType({ ...change, quantity: 2, fulfillmentTypeId: PICKUP })).toBeUndefined();
  // The store has the change before the cart is read, because the next change builds on it.
  expect(cart()).toMatchObject({ cartCount: 2, cart: { [skuId]: { count: 2, fulfillmentTypeId: PICKUP } } });
  await getCartItems();
  expect(line()).toMatchObject({ quantity: 2, selectedMethod: { fulfillmentTypeId: PICKUP } });

  // The removal must count as a success even though its answer is lost.
  shop.backEnd.reply({ path: '/ecomm/b2c/order/v2/item', loseAnswer: true, times: 1 });
  // Switches the setting on directly in the store, without loading the global configuration.
  store.dispatch({
    type: 'trelapp/globalConfig/FETCH_GLOBAL_CONFIG',
    payload: { optimizedCartItemDelete: true },
  });
  expect(await removeItem(commerceId, PICKUP)).toBeUndefined();
  expect(lines()).toEqual([]);
});

test('a rewards reply without its amounts is ignored, because the cart screen would crash', async () => {
  // The complete reply comes first, to show that the null below is due to the missing amounts.
  expect(await getRewardsEligibility()).toMatchObject({ minSpendAmountToEarnCredit: expect.any(Number) });
  shop.backEnd.reply({ path: '/ecomm/b2c/order/v2/rewards/eligibility', body: {} });
  expect(await getRewardsEligibility()).toBeNull();
});
