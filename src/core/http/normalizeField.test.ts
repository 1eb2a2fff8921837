import { start } from '../../../backend/start';
import { createTestClient } from '../../../backend/testClient';
import { normalizeReply } from './normalizeReply';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
  backEnd.situation('member with a full cart');
});
afterAll(() => backEnd.stop());

const ACCOUNT = '/ecomm/b2c/v1/currentUser';
const DISCOVERY = '/external/product-discovery';
const LOOKUP = '/sls/pd/product-discovery-vehicle-configuration-lookup-bs/v1';
const CIVIC = 'year=2019&makeId=33&modelId=3301&vehicleTypeId=1&type=Car+%26+Truck';

/** Numbers become texts, and texts of digits become numbers. */
const swapTypes = (_: string, value: unknown) => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && String(Number(value)) === value ? Number(value) : value;
};

test.each<[keyof typeof backEnd.origins, string, object?]>([
  ['web', ACCOUNT],
  ['web', '/ecomm/b2c/v2/page/header'],
  ['web', '/ecomm/b2c/v1/globalConfigs/siteGlobalConfigs'],
  ['web', `${ACCOUNT}/rewards`],
  ['web', `${ACCOUNT}/rewards/7104913352880641?fromDate=20260101&toDate=20260615`],
  [
    'web',
    '/ecomm/b2c/customer/v1/search',
    { lastName: 'Novak', telephoneNumber: '4025550177', postalCode: '68104', emailAddress: '' },
  ],
  ['web', '/ecomm/b2c/v2/currentUser/vehicles'],
  ['web', `${ACCOUNT}/vehicles/90052301/serviceHistory?dateRange=Last+90+Days&pageNumber=1`],
  ['web', `${ACCOUNT}/vehicles/1/maintenanceInterval?vehicleId=90052301&minMileage=60000&maxMileage=65000`],
  ['web', `${ACCOUNT}/vehicles/3301191/componentLocation/landing?startIndex=0&numItems=20`],
  ['web', `${ACCOUNT}/vehicles/3301191/specifications/categories`],
  ['web', `${ACCOUNT}/vehicles/3301191/specifications/11`],
  ['web', '/ecomm/b2c/v3/currentUser/orders?fromDate=20200101&toDate=20271231'],
  ['web', '/ecomm/b2c/v1/customers/warranties'],
  ['web', '/ecomm/b2c/order/v4/details'],
  ['web', '/ecomm/b2c/order/v4/availability'],
  ['web', '/ecomm/b2c/order/v2/shipment/options'],
  ['web', '/ecomm/b2c/order/v2/rewards/eligibility'],
  ['web', '/ecomm/b2c/order/v2/saved-order?limit=12&offset=1'],
  ['web', '/ecomm/b2c/v1/order/payment/options?salesChannel=ZIRIZIZU'],
  ['web', '/ecomm/b2c/v1/order/mini-cart'],
  ['web', '/ecomm/b2c/v1/store/storeDetails/2107'],
  ['web', '/ecomm/b2c/v1/store/sisterStores', { storeNumber: '2107', range: 152, skuId: '16617157' }],
  [
    'storeLocator',
    '/v2/accounts/me/locations/geosearch?api_key=local-store-locator-key&v=20180731&radius=150&location=41.2595,-96.0245',
  ],
  ['web', '/ecomm/b2c/v3/browse/sku/details/16617157,21425845'],
  ['web', '/ecomm/b2c/browse/v2/sku/availability/8130,332603'],
  ['web', '/ecomm/b2c/browse/v3/skus/92521173/deals'],
  ['web', '/ecomm/b2c/browse/v3/skus/92521173/deals/321425845/fulfillment-option/108'],
  ['web', '/ecomm/b2c/v2/browse/affinity/related-parts?vehicleId=3301191&productId=GS693695F'],
  ['web', `${DISCOVERY}/browse-search/v1/product-shelves?canonicalPath=/auto-parts/brakes/brake-pads`],
  ['web', `${DISCOVERY}/browse-search/v1/navigation-menus?taxonomyPath=/auto-parts/brakes`],
  ['web', `${DISCOVERY}/vehicle-identification/v1/vehicles?vehicleIdentificationNumber=3VWBGAFX8DK000001`],
  ['catalogue', `${LOOKUP}/vehicle-makes?${CIVIC}`],
  ['catalogue', `${LOOKUP}/vehicle-models?${CIVIC}`],
  ['catalogue', `${LOOKUP}/vehicle-submodels?${CIVIC}`],
  ['catalogue', `${LOOKUP}/vehicle-engines?${CIVIC}&subModelId=54`],
  ['catalogue', '/sls/pd/product-navigation-search/v1/browse-categories?categoryIdPath=11'],
  ['catalogue', '/sls/b2c/product-discovery-browse-search-data/v1/products/search', { searchText: 'oil' }],
  ['reviews', '/data/products.json?stats=reviews&filter=id:16617157'],
  ['reviews', '/data/reviews.json?filter=ProductId:49558269&Offset=0&Limit=8'],
])('%s %s: swapped numbers and texts are corrected', async (...[service, path, query]) => {
  const { call } = createTestClient(backEnd.origins[service]);
  const { status, body } = await call(query ? 'POST' : 'GET', path, query);
  expect(status).toBe(200);
  const expected: unknown = JSON.parse(JSON.stringify(body), (_, value) => value ?? undefined);
  expect(normalizeReply(JSON.parse(JSON.stringify(body, swapTypes)))).toEqual(expected);
});
