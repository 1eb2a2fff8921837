/*
 * Follows recommendations from the request through the reply to the prices, with the real store
 * and a test back end. The tests fill the store or set a consent first, then call the code and
 * compare the events that reached the service, or the answer that came back. The store and the
 * consents are shared by the tests, and the shop is reset to a guest before each one.
 */
import { settle, startTestShop } from '@/core/http/testShop';
import { store } from '@/core/store/store';
import { clearCart, updateCartObject } from '@/features/cart/state/cartSlice';
import type { CartSkuEntry } from '@/features/cart/state/cartRecords';
import { setVehicleState } from '@/features/garage/state/vehiclesSlice';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { createKeyValueStore } from '@/platform/key-value-store';
import { getMonetateData, type RecommendedProduct } from './getMonetateData';
import { getSkuDetailsForMonetateRecommendations } from './getSkuDetailsForMonetateRecommendations';
import { constructMonetateEvents } from './monetateEvents';
import { trackMonetateEvent } from './trackMonetateEvent';

const path = '/api/engine/v1/decide/kestrova2';
const consents = createKeyValueStore('consent');

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());
beforeEach(() => shop.reset('guest'));

/**
 * Gives one list of events for each request to the service, so a test can tell events sent
 * together from events sent apart.
 */
const sentEvents = () =>
  shop
    .requests()
    .filter((request) => request.path === path)
    .map(({ body }) => (body as { events: Record<string, unknown>[] }).events);
/**
 * Takes the real dispatch, so that flags in the reply end up in the store, where the first test
 * looks for them.
 */
const recommend = (page: string, sku?: string) => settle(getMonetateData({ sku, page }, store.dispatch));

/**
 * What the cart entry below becomes: count 2 turns into quantity, and value is the total of the
 * line, not the price of one piece. The sku serves as pid too.
 */
const cartLine = { sku: '123', quantity: 2, value: '31.00', pid: '123', currency: 'USD' };

test('the request for recommendations contains the cart, the vehicle, the product and the page', async () => {
  // Cart and vehicle must be in the store before the request, because the events copy them when
  // they are built.
  store.dispatch(updateCartObject({ cart: { '123': { count: 2, totalPrice: '31.00' } as CartSkuEntry } }));
  store.dispatch(setVehicleState({ defaultVehicle: { catalogVehicleId: '77' } as GarageVehicle }));
  const answer = await recommend('ProductDetailsScreen', '123');

  // Comparing the whole list fixes the order of the five events and rules out a sixth. The
  // decision is matched loosely because its requestId is random.
  expect(sentEvents()[0]).toEqual([
    expect.objectContaining({ eventType: 'monetate:decision:DecisionRequest' }),
    { eventType: 'monetate:context:Cart', cartLines: [cartLine], pageType: 'cart' },
    {
      eventType: 'monetate:context:CustomVariables',
      customVariables: [{ value: '77', variable: 'vehicleId' }],
    },
    { eventType: 'monetate:context:ProductDetailView', products: [{ sku: '123', productId: '123' }] },
    {
      eventType: 'monetate:context:PageView',
      pageType: 'ProductDetailsScreen',
      path: 'ProductDetailsScreen',
    },
  ]);
  // No reply was set in this test, so the title and the products are those the test back end gives
  // by itself.
  expect(answer?.title).toBe('Customers also bought');
  expect(answer?.recommendedProducts?.[0]).toEqual({
    sku: expect.any(String),
    name: expect.any(String),
    image: expect.stringMatching(/^http/),
    seourl: expect.any(String),
    recToken: expect.any(String),
  });
  // The same reply also carries feature flags, so one request serves both the carousel and the
  // flags.
  expect(store.getState().monetateFlags).toMatchObject({ initialized: true, useDealsFlow: true });
});

// An answer without products still gives an object with an empty title, while a failed request
// gives undefined. Callers can tell the two apart.
test.each([
  ['nothing is recommended', { body: { meta: {}, data: { responses: [{ actions: [] }] } } }, { title: '' }],
  ['there is no decision', { body: { meta: {}, data: {} } }, { title: '' }],
  ['the service fails', { status: 500 }, undefined],
])('a page has no carousel when %s', async (_, reply, answer) => {
  shop.backEnd.reply({ path, ...reply });
  expect(await recommend('HomeScreen')).toEqual(answer);
});

test('without consent there are no recommendations, and no events are sent', async () => {
  // C0004 is the targeting category, and '0' means refused.
  consents.set('C0004', '0');
  expect(await recommend('HomeScreen')).toBeUndefined();
  await trackMonetateEvent({ pageView: 'HomeScreen' });
  expect(sentEvents()).toEqual([]);

  // The consent is read on each call, so the change counts at once. The page view from before is
  // not sent later: only the second one arrives.
  consents.set('C0004', '1');
  await trackMonetateEvent({ pageView: 'HomeScreen' });
  expect(sentEvents()).toEqual([
    [{ eventType: 'monetate:context:PageView', pageType: 'HomeScreen', path: 'HomeScreen' }],
  ]);
});

test('events keep the order of the map, and undefined ones are left out', () => {
  store.dispatch(clearCart());
  expect(constructMonetateEvents('cart')).toEqual([
    { eventType: 'monetate:context:Cart', cartLines: [], pageType: 'cart' },
  ]);
  // The undefined cart must vanish without a gap, and the other four must keep their places.
  const events = constructMonetateEvents({
    recordClick: 't1',
    cart: undefined,
    purchase: true,
    recordImpression: ['t1', 't2'],
    productThumbnailView: ['123'],
  });
  expect(events).toEqual([
    { eventType: 'monetate:record:RecClicks', recClicks: ['t1'] },
    {
      eventType: 'monetate:context:Purchase',
      purchaseId: expect.stringMatching(/^[\w-]{21}$/),
      purchaseLines: [],
    },
    { eventType: 'monetate:record:RecImpressions', recImpressions: ['t1', 't2'] },
    { eventType: 'monetate:context:ProductThumbnailView', products: ['123'] },
  ]);
});

test('the shop’s own back end adds the prices', async () => {
  // The five cases of getPriceInfo: a plain price; a discount, with 20 struck through; a
  // configurable product, which takes its lowest price of 9; a discounted price of 0, which is
  // shown as '0' but strikes nothing through; and no price at all, which gives empty texts.
  const prices: Record<string, string | number | boolean>[] = [
    { skuId: '1', retailPrice: 20 },
    { skuId: '2', retailPrice: 20, discountedPrice: 15.5 },
    { skuId: '3', retailPrice: 20, lowestPrice: 9, configurableSku: true },
    { skuId: '4', retailPrice: 20, discountedPrice: 0 },
    { skuId: '5' },
  ];
  const body = prices.map((skuPricingAndAvailability) => ({ skuPricingAndAvailability }));
  // The path names just the two requested skus, while the reply holds five entries.
  shop.backEnd.reply({ path: '/ecomm/b2c/v3/browse/sku/details/1,2', body });
  const products = ['1', '2'].map((sku) => ({ sku }) as RecommendedProduct);

  const pairs = await settle(getSkuDetailsForMonetateRecommendations(products));
  const seen = pairs.map(({ skuDetails, monetateItem }) => [
    skuDetails.currentPrice,
    skuDetails.strikethroughPrice,
    monetateItem?.sku,
  ]);
  // The pairs follow the reply, not the request: there are five, and the three skus that were not
  // asked for have no monetateItem.
  expect(seen).toEqual([
    ['20', '', '1'],
    ['15.5', '20', '2'],
    ['9', '', undefined],
    ['0', '', undefined],
    ['', '', undefined],
  ]);
});
