/*
 * Checks the names that screens get from category labels and titles, the levels read back from
 * such names, and the data of a search. The store is imported for its side effects, as the shop's
 * page reads the preferred store from it.
 */
import '@/core/store/store';
import { getCategoryLevels } from './prepareScreenTrackingData';
import { SCREENS } from './screens';

// In "Heating, Cooling - HVAC" the comma and hyphen go first, which leaves two spaces before
// "hvac"; the two hyphens made of them are then merged into one.
test.each([
  [[], '', 'Category Page - Level 0', 'app:Shop', 'category'],
  [['Brakes', 'Brake Pads'], 'Brakes', 'Category Page - Level 2', 'app:brakes:brake-pads', 'brakes'],
  [
    ['Heating, Cooling - HVAC'],
    'Heating, Cooling - HVAC',
    'Category Page - Level 1',
    'app:heating-cooling-hvac',
    'heating-cooling-hvac',
  ],
])('the shop’s page for the categories %j', (labels, label, name, pageName, siteSection) => {
  expect(SCREENS.createShopScreenInfo(labels, label)).toEqual({
    screen: { name, pageName, siteSection, pageType: 'category' },
    extraData: { preferredstoreID: '' },
  });
});

test('a shelf is named after its categories', () => {
  expect(SCREENS.createShelfScreenInfo(['Batteries']).pageName).toBe('app:batteries:shelf_page');
  expect(SCREENS.createShelfScreenInfo([]).pageName).toBe('app:catalog:shelf_page');
});

// Five levels are one too many and give none, rather than the first four.
test.each([
  ['category', 'app:brakes:brake-pads', ['brakes', 'brake-pads', '', '', 'Level 2']],
  ['category', 'app:a:b:c:d', ['a', 'b', 'c', 'd', 'Level 4']],
  ['category', 'app:a:b:c:d:e', ['', '', '', '', '']],
  ['category', 'app:top:brakes', ['', '', '', '', '']],
  ['category', '', ['', '', '', '', '']],
  ['home', 'app:home', ['', '', '', '', '']],
])('the levels of the %s page "%s"', (pageType, pageName, levels) => {
  // Comparing by `Object.values` makes the order of the returned fields part of the test.
  expect(Object.values(getCategoryLevels(pageType, pageName))).toEqual(levels);
});

test.each([
  [0, '', null, ['nullSearch', 'Type to Search', 'No search term', '0']],
  [undefined, undefined, undefined, ['nullSearch', 'Type to Search', 'No search term', '0']],
  [12.7, 'oil', 'Scan To Search', ['successfulSearch', 'Scan To Search', 'oil', '12']],
])('a search with %p results', (count, term, type, values) => {
  // The count is rounded down, so 12.7 gives "12"; a missing count is reported like 0.
  expect(Object.values(SCREENS.createSearchInfo(count, term, type))).toEqual(values);
});
