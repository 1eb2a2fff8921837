/*
 * Runs openScreenLink against a hand-made navigation object and compares the calls it makes, in
 * order, with the expected ones. The helper follow builds a stack from the given routes, replaces
 * the search with a recorder and returns the list of steps. The helper busy wraps expected steps
 * in the two loading calls, so a test that expects a bare empty list also proves that the overlay
 * was never touched.
 */
import '@/core/store/store';
import * as searchRouting from '@/features/search/state/searchRouting';
import { openScreenLink } from './openScreenLink';
import { DESTINATIONS, type ScreenLink } from './screenLink';

const categories = ['brakes', 'wipers'].map((id) => ({ id, label: id }));
const shop = { name: 'Shop', params: { categoryPage: { refinements: categories } } };
const brakes = { name: 'Shop', params: { selectedCategory: categories[0] } };
const shelf = { name: 'Shelf' };

/** The steps that a link takes in a stack with these routes. */
async function follow(link: ScreenLink, routes: object[] = [shop]) {
  const steps: unknown[] = [];
  // The recorders share one list, so the order between loading, navigation and search calls is
  // checked too.
  const record =
    (name: string) =>
    (...args: unknown[]) =>
      void steps.push([name, ...args]);
  const navigation = {
    // The last route is the focused one: two routes give index 1, which the check for an open
    // category relies on.
    getState: () => ({ routes, index: routes.length - 1 }),
    // Not recorded, so clearing the link's parameter doesn't show up in the expected steps.
    setParams: () => {},
    popToTop: record('popToTop'),
    push: record('push'),
    navigate: record('navigate'),
  };
  jest
    .spyOn(searchRouting, 'handleCategorySearch')
    .mockImplementation(async (search) => record('search')(search));
  await openScreenLink(link, {
    navigation: navigation as never,
    setLinkingLoading: record('busy'),
    requestNextScreenPush: async ({ id }) => record('category')(id),
  });
  return steps;
}
const busy = (...steps: unknown[]) => [['busy', true], ...steps, ['busy', false]];

test('a category opens above the first screen, unless it is already open or none are loaded', async () => {
  const type = DESTINATIONS.SHOP_TAB_CATEGORY;
  const link: ScreenLink = { type, payload: { selectedCategoryId: 'brakes' } };
  expect(await follow(link)).toEqual(busy(['category', 'brakes']));
  expect(await follow(link, [shop, brakes])).toEqual(busy());
  // The shelf makes the index 2, so the category below it doesn't count as open and is opened
  // afresh.
  expect(await follow(link, [shop, brakes, shelf])).toEqual(busy(['popToTop'], ['category', 'brakes']));
  // Without categoryPage there are no refinements, and the stack stays as it is.
  expect(await follow(link, [{ name: 'Shop' }])).toEqual(busy());
});

test('categories from a search open like any search result', async () => {
  const payload = { productList: [], searchText: 'pads', count: 0 };
  expect(await follow({ type: DESTINATIONS.CATEGORY, payload }, [shop, shelf])).toEqual(
    busy(['popToTop'], ['search', { payload }]),
  );
});

test('other destinations do nothing', async () => {
  // No payload, so it returns before the overlay is switched on.
  expect(await follow({ type: DESTINATIONS.VEHICLE_TAB })).toEqual([]);
  expect(await follow({})).toEqual([]);
});
