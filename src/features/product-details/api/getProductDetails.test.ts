/*
 * Runs `getProductDetails` against a test shop whose back end records requests and can be told to
 * fail. The first group runs once for each catalogue, chosen by a flag, and checks the request,
 * the early product and the difference between a missing part and a failure. The tests after it
 * reset the shop themselves, because the group's `beforeEach` doesn't apply to them.
 */
import { FETCH_GLOBAL_CONFIG } from '@/core/configuration/globalConfig';
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { startTestShop } from '@/core/http/testShop';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import { store } from '@/core/store/store';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import { allProducts, upcOf } from '../../../../backend/world/catalogue/products';
import { getProductDetails } from './getProductDetails';

const [pads] = allProducts().filter(({ shelf }) => shelf.name === 'Brake Pads') as [
  ReturnType<typeof allProducts>[0],
];
const civic = '3301191';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop({ fetchVehiclesThunk });
});
afterAll(() => shop.backEnd.stop());

// The two catalogues describe the same vehicle differently: one by its year and answered
// questions, the other by its id alone.
describe.each([
  [true, { itemsIds: pads.sku, year: '2019', vehicleQuestions: expect.stringMatching(/^\w+:\d+/) }],
  [false, { vehicleId: civic }],
])('with the vehicle catalogue %s', (useACESEndpoints, vehicle) => {
  beforeEach(async () => {
    await shop.reset('member with a vehicle and a store');
    store.dispatch(setMonetateFlagsState({ useACESEndpoints }));
    store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload: { separateSKUDetailsEnabled: true } });
    await fetchUserHeaderDetailsData();
    // The set-up sends requests too. Clearing them leaves only those of the test for the search by
    // path.
    shop.backEnd.clearRequests();
  });
  const load = (path = pads.path, sku = pads.sku, onProduct?: jest.Mock) =>
    getProductDetails(path, sku, civic, false, onProduct);

  test('requests a part for the vehicle and the store, and returns it early, before its price is known', async () => {
    const onProduct = jest.fn();
    const product = await load(`${pads.path}?from=mail`, pads.sku, onProduct);
    expect(product).toMatchObject({ name: pads.title, price: expect.stringMatching(/^\d+\.\d+$/) });
    expect(product!.fulfillmentOptions).toContainEqual(expect.objectContaining({ fulfillmentTypeId: 108 }));
    // The callback gets the mapped product before the SKU record is merged in, so the name is
    // there but the price is still empty.
    expect(onProduct).toHaveBeenCalledWith(expect.objectContaining({ name: pads.title, price: '' }));
    // The page was loaded with "?from=mail", but the request must have the bare path.
    const query = shop.requests().find(({ path }) => path.endsWith('/v1/products'))!.query;
    expect(query).toMatchObject({ productDetailsPageUrl: pads.path, storeId: '2107', ...vehicle });
  });

  test('a tool has the same record type in both catalogues', async () => {
    const tool = allProducts().find(({ shelf }) => shelf.name === 'Screwdriver Sets')!;
    expect(await load(tool.path, tool.sku)).toMatchObject({ recordType: 'nonapp' });
  });

  test('resolves to null for a missing part, but rejects after a failure', async () => {
    expect(await load('/nowhere/p/nothing/1_0_0', '1')).toBeNull();
    // Only the price request fails. The product itself arrives, and the load must still reject
    // instead of returning a part without a price.
    shop.backEnd.reply({ path: '*price-availability', status: 500 });
    await expect(load()).rejects.toThrow('500');
    // A page that has moved needs no price.
    expect(await load(`/old/p/pads/${pads.sku}_0_0`)).toMatchObject({ redirectURL: pads.path });
  });
});

test('if a link has the SKU of another part, the price is that of the part on the page', async () => {
  await shop.reset('guest');
  store.dispatch(setMonetateFlagsState({ useACESEndpoints: false }));
  // The price has to differ, or the test would also pass with the price of the wrong part.
  const other = allProducts().find(({ price }) => price !== pads.price)!;
  const { skuNumber, price } = (await getProductDetails(pads.path, other.sku, null))!;
  expect([skuNumber, price]).toEqual([pads.sku, pads.price.toFixed(2)]);
});

test('finds a part by its barcode, and resolves to null for an unknown one', async () => {
  await shop.reset('guest');
  // The SKU argument is empty, because a barcode search learns the SKU from the product reply and
  // requests the price after it. Without a vehicle the fitment is UNKNOWN.
  expect(await getProductDetails(upcOf(pads), '', null, true)).toMatchObject({
    skuNumber: pads.sku,
    price: expect.stringMatching(/\d/),
    vehicleFitmentLabel: 'UNKNOWN',
  });
  expect(await getProductDetails('000000000000', '', null, true)).toBeNull();
});
