/*
 * Checks where links in the weekly ad lead and what gets into the ad page's script. Opening system
 * links and looking up page types are mocked, so the results depend on the link alone.
 */
import { openUrl } from '@/platform/links';
import { followAdLink } from './followAdLink';
import { getStoreSavingsTemplate } from './getStoreSavingsTemplate';

jest.mock('@/platform/links', () => ({ openUrl: jest.fn(async () => {}) }));
jest.mock('@/features/catalogue/api/catalogueApi', () => ({
  fetchPageType: async (path: string) => (path === '/moved' ? { redirectUrl: '/new' } : {}),
}));

const site = 'https://www.kestrova.example';
const productFindingMethod = 'Circular';

// An array is the expected call of navigate. True means that the web view loads the link, false
// that it was handled without navigation.
test.each<[string, unknown[] | boolean]>([
  [
    `${site}/oil/p/5w-30/4711_0_0?searchText=oil`,
    ['ProductDetails', { skuNumber: '4711', seoUrl: '/oil/p/5w-30/4711_0_0', productFindingMethod }],
  ],
  [
    `${site}/search?searchText=motor%20oil`,
    ['SearchModal', { searchText: 'motor oil', currentTab: 'HomeTab' }],
  ],
  [`${site}/brakes?intcmp=ad`, ['Shelf', { seoUrl: '/brakes', title: '', productFindingMethod }]],
  [`${site}/moved?intcmp=ad`, ['Shelf', { seoUrl: '/new', title: '', productFindingMethod }]],
  [`${site}/intcmp/faqs`, true],
  ['tel:4025550142', false],
])('a press on %s in the ad', async (url, outcome) => {
  const navigate = jest.fn();
  const mayLoad = followAdLink(url, { navigate, isFocused: () => true }, 'HomeTab');
  // A campaign link navigates only after its page type has arrived, which is later than
  // followAdLink returns. This lets the pending promises settle first.
  await jest.advanceTimersByTimeAsync(0);
  expect(mayLoad).toBe(outcome === true);
  expect(navigate.mock.calls).toEqual(Array.isArray(outcome) ? [outcome] : []);
  expect(openUrl).toHaveBeenCalledTimes(url.startsWith('tel:') ? 1 : 0);
});

test('only digits get into the page’s script', () => {
  expect(getStoreSavingsTemplate('0912')).toContain('storeRef: 912,');
  expect(getStoreSavingsTemplate('1});alert(1')).toContain("storeRef: '',");
});
