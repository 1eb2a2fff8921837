/*
 * Dispatches shelf loads to the shared store while a test back end answers them, then reads the
 * list back through its selector. One server runs for all tests, and before each one the shop is
 * reset and the list is removed. Replies with `times: 1` are meant for a single request, so a
 * delay or failure hits one load and later ones get normal answers. Loads overlap where a test
 * starts one without awaiting it.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { startTestShop } from '@/core/http/testShop';
import { store } from '@/core/store/store';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { retainList } from './listLoads';
import { getProductListData, REMOVE_PRODUCT_LIST_STATE } from './productListSlice';
import { fetchShelfProducts } from './fetchShelfProducts';
import { refreshOffer, retrySkuDetails } from './skuDetailsThunks';

const productListKey = '/auto-parts/brakes/brake-pads';
const shelves = '*product-shelves';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());
// The store outlives a test. If the list stayed, `getUrlAndSort` would take its URL and sort order
// as defaults for the next test's first load.
beforeEach(async () => {
  await shop.reset('guest with a vehicle and a store');
  store.dispatch({ type: REMOVE_PRODUCT_LIST_STATE, payload: { productListKey } });
});

const load = (more: Partial<Parameters<typeof fetchShelfProducts>[0]> = {}) =>
  store.dispatch(fetchShelfProducts({ productListKey, addMonetateEvent: () => {}, ...more }));
const list = () => getProductListData(productListKey)(store.getState());
const products = () => list().results?.productList ?? [];
const choose = (catalogVehicleId: string) =>
  store.dispatch(setVehicleState({ defaultVehicle: { vehicleId: '1', catalogVehicleId } as GarageVehicle }));

test('the latest sort order wins, even if an older answer comes later', async () => {
  await load();
  shop.backEnd.reply({ path: shelves, delayMs: 150, times: 1 });
  const older = load({ sortIndex: 1 });
  // Gives the older load time to take the delayed reply. With 50 of its 150 ms gone, it is still
  // pending when the newer load starts.
  await wait(50);
  await load({ sortIndex: 2 });
  const shown = products();
  await older;
  expect(products()).toBe(shown);
  expect(list()).toMatchObject({ sortingIndex: 2, loading: false });

  // A late next page in the old order isn't added, either.
  shop.backEnd.reply({ path: shelves, delayMs: 150, times: 1 });
  const nextPage = load({ pageNumber: 2 });
  await wait(50);
  await load({ sortIndex: 1 });
  await nextPage;
  // The reloaded list has 12 products again, so the guard's length check alone would let the late
  // page through and make it 24. The replaced `latestLoad` is what marks that page as stale.
  expect(products()).toHaveLength(12);
});

test('a filter and a sort order chosen in quick succession both apply', async () => {
  await load();
  const onSale = `${productListKey}?filters=On%20Sale`;
  const narrowed = load({ refinementUrl: onSale });
  // The first load marks the list as loading before its first `await`. The second one therefore
  // finds the filter URL in `latestLoad`, although no answer has stored it yet.
  await Promise.all([narrowed, load({ sortIndex: 1 })]);
  expect(list()).toMatchObject({ url: onSale, sortingIndex: 1 });
});

test('late answers for the previous vehicle or for a closed list are dropped', async () => {
  choose('3301191');
  const forCivic = load();
  choose('4417305');
  await forCivic;
  expect(products()).toEqual([]);

  // When a second screen with the same list closes, the list stays for the first one.
  const [close, closeOther] = [retainList(productListKey), retainList(productListKey)];
  await load();
  closeOther();
  expect(products()).toHaveLength(12);
  const closed = load();
  // Removing the list also removes `latestLoad`, which turns the guard false. Otherwise the answer
  // would create the list again.
  close();
  await closed;
  expect(list().results).toBeUndefined();
});

test('a failed page leaves the list unchanged and can be retried', async () => {
  await load();
  const { resultCount, mappedFilters } = list().results!;
  shop.backEnd.reply({ path: shelves, status: 500, times: 1 });
  await load({ pageNumber: 2 });
  expect(list()).toMatchObject({ error: true, results: { resultCount, mappedFilters } });
  expect(products()).toHaveLength(12);

  // `failedLoad` holds page 2 with its URL and sort order, so spreading it repeats the same
  // request.
  await load(list().failedLoad);
  expect(list()).toMatchObject({ error: false, failedLoad: undefined });
  expect(new Set(products().map(({ skuNumber }) => skuNumber)).size).toBe(24);
});

test('when prices fail, the products stay and the prices can be retried', async () => {
  shop.backEnd.reply({ path: '*/sku/details/', status: 500, times: 1 });
  await load();
  expect(products()[0]).toMatchObject({ loadingSkuDetails: false, hasNoSkuDetails: true });
  await store.dispatch(retrySkuDetails(productListKey));
  expect(products()[0]).toMatchObject({ hasNoSkuDetails: false, price: expect.stringMatching(/\d/) });
});

test('after a rejection, only that part gets its current price and stock', async () => {
  await load();
  const others = products().slice(1);
  const { skuNumber } = products()[0]!;
  // The answer has a price but no stock data. The number 5 is expected as the string '5', and all
  // three options as unavailable.
  const body = [{ skuPricingAndAvailability: { skuId: skuNumber, retailPrice: 5 } }];
  shop.backEnd.reply({ path: `*/sku/details/${skuNumber}`, body, times: 1 });
  await store.dispatch(refreshOffer(skuNumber));
  const [refused, ...rest] = products();
  expect(refused).toMatchObject({ price: '5', fulfillmentOptions: Array(3).fill({ available: false }) });
  expect(rest).toEqual(others);
});

test('filters without results for a new vehicle are removed', async () => {
  const refinementUrl = `${productListKey}?filters=Granite+Stop-Under+%2425-Over+%24200-1+Star-Rear-Front&filterByKeyWord=nothing`;
  await load({ refinementUrl, mayDropFilters: true });
  // The first answer has no products, so `readDroppingFilters` reads again without the filters.
  // The keyword is a separate parameter and stays.
  expect(list().url).toBe(`${productListKey}?filterByKeyWord=nothing`);
});
