import '@/core/store/store';
import * as catalogueApi from '@/features/catalogue/api/catalogueApi';
import type { Product, ProductListResults } from '@/features/catalogue/state/productRecords';
import * as openFound from '@/features/search/state/openFound';
import { DESTINATIONS } from './destinations';
import { openScreenLink } from './openScreenLink';
import type { ScreenLink } from './screenLink';

const categories = ['brakes', 'wipers'].map((id) => ({ id, label: id }));
const shop = { name: 'Shop', params: { categoryPage: { refinements: categories } } };
const brakes = { name: 'Shop', params: { selectedCategory: categories[0] } };
const shelf = { name: 'Shelf' };

/** What the link makes of a stack that shows these routes, step by step. */
async function follow(link: ScreenLink, routes: object[] = [shop]) {
  const steps: unknown[] = [];
  const record =
    (name: string) =>
    (...args: unknown[]) =>
      void steps.push([name, ...args]);
  const navigation = {
    getState: () => ({ routes, index: routes.length - 1 }),
    setParams: () => {},
    popToTop: record('popToTop'),
    push: record('push'),
    navigate: record('navigate'),
  };
  jest.spyOn(openFound, 'navigateToPDP').mockImplementation(record('product'));
  await openScreenLink(link, {
    navigation: navigation as never,
    setLinkingLoading: record('busy'),
    requestNextScreenPush: async ({ id }) => record('category')(id),
  });
  return steps;
}
const busy = (...steps: unknown[]) => [['busy', true], ...steps, ['busy', false]];

test('a category opens from the first screen, unless it is shown already', async () => {
  const type = DESTINATIONS.SHOP_TAB_CATEGORY;
  const link: ScreenLink = { type, payload: { selectedCategoryId: 'brakes' } };
  expect(await follow(link)).toEqual(busy(['category', 'brakes']));
  expect(await follow(link, [shop, brakes])).toEqual(busy());
  expect(await follow(link, [shop, brakes, shelf])).toEqual(busy(['popToTop'], ['category', 'brakes']));
  expect(await follow(link, [{ name: 'Shop' }])).toEqual(busy());
});

test('a search opens what it has found: a product, a shelf or the list of part types', async () => {
  const pads = { label: 'Brake Pads', id: '111', refinementUrl: '/brake-pads' };
  const search = (...productList: (typeof pads)[]): ScreenLink => ({
    type: DESTINATIONS.CATEGORY,
    payload: { productList, searchText: 'pads', count: productList.length },
  });
  const product = { id: 'D1', skuNumber: '987', seoUrl: '/p/987_0_0' };
  const find = jest.spyOn(catalogueApi, 'fetchShelfItems');

  find.mockResolvedValueOnce({ productList: [product as Product] } as ProductListResults);
  expect(await follow(search(pads), [shop, shelf])).toEqual(
    busy(['popToTop'], ['product', { payload: { productId: 'D1', skuNumber: '987', seoUrl: '/p/987_0_0' } }]),
  );
  find.mockResolvedValueOnce(null);
  expect(await follow(search(pads))).toEqual(
    busy(['navigate', 'Shelf', { title: 'Brake Pads', seoUrl: '/brake-pads' }]),
  );
  expect(await follow(search(pads, pads))).toEqual(
    busy(['navigate', 'SearchResults', expect.objectContaining({ title: 'pads', searchResultCount: 2 })]),
  );
});

test('other destinations do nothing', async () => {
  expect(await follow({ type: DESTINATIONS.VEHICLE_TAB })).toEqual([]);
  expect(await follow({})).toEqual([]);
});
