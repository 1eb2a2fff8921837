/*
 * Checks that ids stay inside their segment of a path and that queries have one predictable form,
 * through the two helpers and through the builders that use them.
 */
import { segment, withQuery } from './urlParts';
import { URLBuilderNew } from './urlBuilderNew';
import { URLBuilderRA } from './urlBuilderRA';

/**
 * `URL` resolves dots and strips tabs as a browser does, which a comparison of texts would miss.
 * The host only completes a relative address.
 */
const path = (address: string) => new URL(address, 'https://shop.test').pathname;

test.each([
  '../../v2/order',
  '..',
  '.',
  '.. ',
  '..\\..',
  '.\t.',
  'a/../../b',
  '%2e%2e',
  'x?admin=1',
  'x#top',
])('the id %j stays one segment of the path', (id) => {
  expect(path(`/v1/cards/${segment(id)}`)).toMatch(/^\/v1\/cards\/[^/]+$/);
  // A raw `..` would turn this into `/v1/owner`.
  expect(path(`/v1/cards/${segment(id)}/owner`)).toMatch(/^\/v1\/cards\/[^/]+\/owner$/);
});

test('commas and blanks in ids are not encoded', () => {
  expect(URLBuilderRA.getSkuDetailsUrl('11,22,33')).toBe('/ecomm/b2c/v3/browse/sku/details/11,22,33');
  expect(URLBuilderNew.getFulfillmentOptionsUrl(['11', '22'])).toBe(
    '/ecomm/b2c/browse/v2/skus/11,22/fulfillment-options',
  );
  expect(URLBuilderNew.getStoreDetailsUrl('12 34')).toBe('/ecomm/b2c/v1/store/storeDetails/12 34');
});

test.each([
  [undefined, '/details'],
  [{}, '/details'],
  [{ vehicleId: null, storeId: undefined }, '/details'],
  [
    { orderTypes: ['SHIP_TO_HOME', 'BOPUS'], count: 0 },
    '/details?count=0&orderTypes=SHIP_TO_HOME&orderTypes=BOPUS',
  ],
  [{ date: '03/05/2024 10:15' }, '/details?date=03%2F05%2F2024+10%3A15'],
])('the query %j', (query, address) => {
  expect(withQuery('/details', query)).toBe(address);
});
