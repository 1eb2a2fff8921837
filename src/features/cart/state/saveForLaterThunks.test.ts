/*
 * Runs the thunks of the saved list with the real store against a test back end, whose state the
 * tests change directly to play another phone, a lost answer or an ended session. All tests share
 * one shop and one store, so each of them starts with a reset.
 */
import { settle, waitForSignOut, startTestShop, until } from '@/core/http/testShop';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { visitorSelector } from '@/core/session/userSlice';
import { store } from '@/core/store/store';
import { getCartItems } from '../api/getCartItems';
import { getAllLines } from './cartRecords';
import { moveItemToCart } from './moveItemToCart';
import { deleteSaveForLaterItem, fetchSaveForLaterItems, moveToSaveForLater } from './saveForLaterThunks';

const SAVED = '/ecomm/b2c/order/v2/saved-order';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop({ fetchSaveForLaterItems });
});
afterAll(() => shop.backEnd.stop());

const read = (page: number) => store.dispatch(fetchSaveForLaterItems(page));
const getSkusInApp = () => store.getState().saveForLater.items.map(({ skuId }) => skuId);

test('the saved list has no gaps and no duplicates after another phone has changed it', async () => {
  await shop.reset('member with a full cart');
  await fetchAllUserData();
  const { shoppingData } = shop.backEnd.state.visitor.customer!;
  const getSkusInBackEnd = () => shoppingData.savedItems.map(({ sku }) => sku);

  await read(1);
  // Every later item moves up by one. The first item of page 2 is now the last of page 1, so
  // merely appending the new page 2 would skip it.
  const moved = shoppingData.savedItems.shift()!;
  await read(2);
  expect(getSkusInApp()).toEqual(getSkusInBackEnd()); // no gap between the pages

  // Now the items move down by one, and a stale page 1 followed by page 2 would hold one item
  // twice.
  shoppingData.savedItems.unshift(moved);
  await fetchAllUserData();
  // The list may still be loading when the user data has arrived.
  await until(() => getSkusInApp()[0] === moved.sku);
  await read(2);
  expect(getSkusInApp()).toEqual(getSkusInBackEnd()); // no duplicate
});

// In the first row the back end removes the item but its answer is lost; in the second the request
// has no effect. The thunk sees no answer in either case, so it has to judge by the length of the
// list.
test.each([
  ['succeeds when the list got shorter', { loseAnswer: true }, true],
  ['fails when the list stayed the same', { drop: true }, false],
])('a removal without an answer %s', async (_, lost, isRemoved) => {
  await shop.reset('member with a full cart');
  await fetchAllUserData();
  await read(1);
  await read(2);
  shop.backEnd.reply({ path: SAVED, method: 'DELETE', ...lost });
  const item = store.getState().saveForLater.items.at(-1)!;
  expect(await store.dispatch(deleteSaveForLaterItem({ item }))).toBe(isRemoved);
});

test('a part stays in the cart when it could not be saved', async () => {
  await shop.reset('member with a full cart');
  await getCartItems();
  const [line] = getAllLines(store.getState().cart.fullCartData);
  const { shoppingData } = shop.backEnd.state.visitor.customer!;
  // The status is 200, so the status alone must not count as success.
  shop.backEnd.reply({ path: SAVED, method: 'POST', status: 200, body: '' });
  // The thunk reports the failure by resolving to a message, not by rejecting.
  expect(await store.dispatch(moveToSaveForLater(line!))).toMatch(/could not be added/);
  expect(shoppingData.cart.map(({ sku }) => sku)).toContain(line!.skuNumber);
});

test('an item that is moved while the session ends doesn’t land in the cart of a guest', async () => {
  await shop.reset('member with a full cart');
  await fetchAllUserData();
  await read(1);
  const [item] = store.getState().saveForLater.items;
  const backEnd = shop.backEnd.state;
  // The session ends before the move starts, while the app still takes the customer for a member.
  backEnd.visitor = {};
  backEnd.sessions.remembered.clear();
  shop.backEnd.expireSession();

  await settle(store.dispatch(moveItemToCart({ item: item! })));
  await waitForSignOut();
  expect(visitorSelector(store.getState())).toBe('guest');
  // Guests get delivery options too, so the request for them doesn't stop the move. It is the
  // check for a changed customer after it that must keep the item from being sent.
  expect(shop.sentTo('/ecomm/b2c/order/v4/item')).toEqual([]);
});
