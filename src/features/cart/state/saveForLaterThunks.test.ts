import { startShop, until } from '@/core/http/testShop';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { store } from '@/core/store/store';
import { fetchSaveForLaterItems } from './saveForLaterThunks';

let shop: Awaited<ReturnType<typeof startShop>>;
beforeAll(async () => {
  shop = await startShop({ fetchSaveForLaterItems });
});
afterAll(() => shop.backEnd.stop());

const read = (page: number) => store.dispatch(fetchSaveForLaterItems(page));
const shown = () => store.getState().saveForLater.items.map(({ skuId }) => skuId);

test('the saved list stays whole while another phone changes it', async () => {
  await shop.reset('member with a full cart');
  await fetchAllUserData();
  const { belongings } = shop.backEnd.state.visitor.customer!;
  const wanted = () => belongings.savedItems.map(({ sku }) => sku);

  await read(1);
  const moved = belongings.savedItems.shift()!;
  await read(2);
  expect(shown()).toEqual(wanted()); // no part is missing between the pages

  belongings.savedItems.unshift(moved);
  await fetchAllUserData();
  await until(() => shown()[0] === moved.sku);
  await read(2);
  expect(shown()).toEqual(wanted()); // and none is there twice
});
