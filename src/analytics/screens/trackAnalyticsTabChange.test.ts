/*
 * Follows a press of a tab to the view that Tealium receives and to the page view tracker. Routes
 * are built as the tab bar would hold them, and the spies show which screen was reported. Views
 * are sent asynchronously, so each test flushes before it checks.
 */
import { Monetate } from '@/analytics/personalisation/monetateClient';
import '@/core/store/store';
import { AppCenterModule } from '@/platform/vendors/appCenter';
import { TealiumModule } from '@/platform/vendors/tealium';
import { trackAnalyticsTabChange } from './trackAnalyticsTabChange';

const trackView = jest.spyOn(TealiumModule, 'trackView');
const trackError = jest.spyOn(AppCenterModule, 'trackError');
const tracker = jest.fn();
// This clears the recorded calls but leaves the spies in place.
beforeEach(() => jest.clearAllMocks());

/** Waits until a started view has reached the tracker. */
const flush = () => new Promise(setImmediate);

/**
 * The named route lies on top of the shop's first page; only the last route of the list decides
 * what is reported.
 */
const shopTab = (name: string, params?: object) => ({
  name: 'ShopTab',
  state: { routes: [{ name: 'Shop' }, { name, params }] },
});
const shopCategories = [{ label: 'Batteries' }];

test.each([
  [{ name: 'AccountTab' }, 'AccountScreen', 'app:tarnex:accountTab'],
  [{ name: 'HomeTab' }, 'HomeScreen', 'app:home'],
  [{ name: 'VehicleTab' }, 'VehicleScreen', 'app:tarnex:vehicles'],
  [{ name: 'ShopTab' }, 'Category Page - Level 0', 'app:Shop'],
  [shopTab('Shop', { shopCategories }), 'Category Page - Level 1', 'app:batteries'],
  [shopTab('Shelf', { shopCategories }), 'ShelfScreen', 'app:batteries:shelf_page'],
  [shopTab('ProductDetails', { title: 'Oil' }), 'ProductDetailsScreen', 'app:Oil'],
])('%j shows %s', async (route, name, pageName) => {
  trackAnalyticsTabChange(route, tracker);
  await flush();
  // A shop tab without state has no routes yet and counts as the top of the shop, hence "Level 0".
  expect(tracker.mock.calls).toEqual([[{ pageView: name }]]);
  expect(trackView.mock.calls).toEqual([[name, expect.objectContaining({ pageName })]]);
});

test('some tabs report no screen', async () => {
  trackAnalyticsTabChange({ name: 'StoreTab' }, tracker);
  trackAnalyticsTabChange(shopTab('SearchResults'), tracker);
  // The last argument says that the tab is opening; in that case the product page reports its own
  // view.
  trackAnalyticsTabChange(shopTab('ProductDetails', { title: 'Oil' }), tracker, true);
  await flush();
  expect(tracker).not.toHaveBeenCalled();
});

test('unreadable categories are reported as an error, and as the top of the shop', async () => {
  const post = jest.spyOn(Monetate, 'post').mockResolvedValue({});
  // Reading the label of null throws before any view is started, which leads to the fallback.
  trackAnalyticsTabChange(shopTab('Shelf', { shopCategories: [null] }), tracker);
  await flush();
  // The fallback view is started without the tracker, so only Tealium shows it.
  expect(tracker).not.toHaveBeenCalled();
  expect(post).toHaveBeenCalledTimes(1);
  expect(trackView.mock.calls.map(([name]) => name)).toEqual(['Category Page - Level 0']);
  // The first report holds the tab's state, the second the caught error. That one is passed as a
  // string, which is why it arrives under `details`.
  expect(trackError.mock.calls).toEqual([
    ['trackShopAnalyticsByRoute ', { state: expect.anything() }],
    ['trackShopAnalyticsByRoute ', { details: expect.stringContaining('message') }],
  ]);
});
