/*
 * Runs the catalogue requests against a test shop and checks both what is sent and what comes
 * back. The shop is started once, and each test in the flag suite begins with a reset shop,
 * freshly loaded session data and an empty request log. The table at the end needs no shop, as it
 * only edits URLs.
 */
import { FETCH_GLOBAL_CONFIG } from '@/core/configuration/globalConfig';
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { startTestShop } from '@/core/http/testShop';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { store } from '@/core/store/store';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { fetchPageType, fetchShelfItems } from './catalogueApi';
import { removeFilterFromRefinementUrl } from './refinementUrl';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop({ fetchVehiclesThunk });
});
afterAll(() => shop.backEnd.stop());

const brakePads = '/auto-parts/brakes/brake-pads';
const lastQuery = (end: string) => shop.requests().findLast(({ path }) => path.endsWith(end))?.query;

// The two flags change together, so the suite runs twice and doesn't cover the mixed cases.
describe.each([
  [false, false],
  [true, true],
])('with the vehicle catalogue flag %s and separate SKU details %s', (useACESEndpoints, separate) => {
  beforeEach(async () => {
    await shop.reset('member with a vehicle and a store');
    store.dispatch(setMonetateFlagsState({ useACESEndpoints }));
    store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload: { separateSKUDetailsEnabled: separate } });
    await fetchUserHeaderDetailsData();
    // Clearing comes last, so that the requests of the set-up don't count as those of a test.
    shop.backEnd.clearRequests();
  });

  test('a page of a shelf is loaded for the vehicle and the store, with prices', async () => {
    // This checks the set-up first: without a default vehicle, the query below would have no
    // `vehicleId`.
    expect(getDefaultVehicle(store.getState())?.catalogVehicleId).toBe('3301191');
    const page = await fetchShelfItems({
      refinementUrl: `${brakePads}/?filters=Granite Stop`,
      productListKey: brakePads,
      pageNumber: 1,
      sortIndex: 1,
      fetchSkuDetails: true,
    });
    expect(lastQuery('/product-shelves')).toMatchObject({
      canonicalPath: brakePads,
      vehicleId: '3301191',
      storeId: expect.stringMatching(/^\d+$/),
      pageNumber: '1',
      sort: 'price-asc',
      filters: 'Granite Stop',
    });
    // Only the page type is stored under the list's key. The products are returned to the caller
    // instead.
    expect(store.getState().productList[brakePads]).toEqual({
      pageTypeResult: expect.objectContaining({ pageType: 'ProductShelf' }),
    });
    // Prices are strings, and as text "10" would sort before "9", so they are compared as numbers.
    const prices = page!.productList.map(({ price }) => Number(price));
    expect(prices.length).toBeGreaterThan(2);
    expect(prices[0]).toBeGreaterThan(0);
    expect(prices).toEqual([...prices].sort((one, other) => one - other));
    expect(page!.productList[0]).toMatchObject({
      vehicleFitmentLabel: 'FIT',
      loadingSkuDetails: false,
      fulfillmentOptions: [{ fulfillmentTypeId: 108 }, { fulfillmentTypeId: 106 }, expect.anything()],
    });
    expect(page!.mappedFilters.Brand!.length).toBeGreaterThan(1);
    expect(page!.oneClickFilters!.map(({ name }) => name)).toContain('In Stock at My Store');
  });

  test('a shelf loads without its additional content, but fails without its page type', async () => {
    const load = () => fetchShelfItems({ refinementUrl: brakePads, productListKey: brakePads });
    // Only the additional content fails here. Its error is caught inside `readProductShelf`'s
    // helper, so the products still arrive.
    shop.backEnd.reply({ path: '/ecomm/b2c/v2/browse/category-products', status: 500 });
    expect((await load())!.productList).toHaveLength(12);

    // A failed lookup must not look like an empty shelf.
    shop.backEnd.reply({ path: '*page-types', status: 500 });
    // The same failed lookup gives null here but an empty object below, because each exported
    // function has its own catch.
    expect(await load()).toBeNull();
    expect(await fetchPageType(brakePads)).toEqual({});
  });

  test('a category has no products, and a brand is loaded without a page type', async () => {
    const load = (path: string) => fetchShelfItems({ refinementUrl: path, productListKey: path });
    expect(await load('/auto-parts/brakes')).toMatchObject({ productList: [], resultCount: 0 });
    shop.backEnd.clearRequests();
    expect((await load('/brands/granite-stop'))!.productList[0]).toMatchObject({ brandName: 'Granite Stop' });
    // The exact list proves that a brand causes a single request, with neither a page type lookup
    // nor additional content.
    expect(shop.requests().map(({ path }) => path)).toEqual([expect.stringMatching('brand-shelves$')]);
  });
});

// In the second row, "-A-B-C-" becomes "-A-C-" and then "A-C". In the first, no filter is left, so
// the parameter goes and the question mark with it.
test.each([
  ['?filters=Granite+Stop', 'Granite Stop', ''],
  ['?filters=A-B-C&sort=price-asc', 'B', '?filters=A-C&sort=price-asc'],
  ['?filters=A-Vehicle-Specific+Products-C', 'Vehicle-Specific Products', '?filters=A-C'],
  ['?filters=A', 'B', '?filters=A'],
  ['', 'B', ''],
])('%s without %s is %s', (query, filterId, left) => {
  expect(removeFilterFromRefinementUrl(`/pads${query}`, filterId)).toBe(`/pads${left}`);
});
