/*
 * Tests that a reply without content isn't mistaken for a search that found nothing. A single test
 * back end answers with an empty object, and five requests are checked against it. They report the
 * problem in different ways: the shelf gives null, the VIN decoder resolves to an alert, and the
 * other three reject.
 */
import { setMonetateFlagsState } from '@/core/configuration/monetateFlags';
import { dispatch } from '@/core/store/storeAccess';
import { fetchShelfItems } from '@/features/catalogue/api/catalogueApi';
import { getProductDetails } from '@/features/product-details/api/getProductDetails';
import { lookupCustomer } from '@/features/rewards/api/customerLookup';
import { fetchSearchItems } from './productSearch';
import { decodeVin } from '@/features/vehicle-selection/api/vinApi';
import { startTestShop } from '@/core/http/testShop';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
// The arrow function delays reading the variable until the tests are over. It has no value yet
// when this line registers the hook.
afterAll(() => shop.backEnd.stop());

const shelf = {
  refinementUrl: '/shelf',
  productListKey: '/shelf',
  pageTypeResult: { pageType: 'ProductShelf' },
};
const nobody = { lastName: '', telephoneNumber: '', postalCode: '', emailAddress: '' };

test('an empty reply is an error and not an empty result', async () => {
  await shop.reset('guest');
  dispatch(setMonetateFlagsState({ useACESEndpoints: true }));
  // Has to be set before the first request, since all the calls below rely on this reply.
  shop.backEnd.reply({ path: '/', body: {} });
  expect(await fetchShelfItems(shelf)).toBeNull();
  expect(await decodeVin('3VWBGAFX8DK000001')).toMatchObject({ alertTitle: 'Something Went Wrong' });
  // The text only needs to be part of the error message.
  await expect(fetchSearchItems({ searchTerm: 'oil' })).rejects.toThrow('no products');
  await expect(getProductDetails('/p', '1', null)).rejects.toThrow('no product');
  await expect(lookupCustomer(nobody)).rejects.toThrow('no customers');
});
