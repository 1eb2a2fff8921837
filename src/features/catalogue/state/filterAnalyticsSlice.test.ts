/*
 * Runs sequences of actions through the filter analytics reducer, starting from its initial state,
 * and compares the resulting groups. The same four applied filters serve as the starting point for
 * most checks.
 */
import {
  filterAnalyticsReducer,
  initialState,
  removeFilterAnalyticsState,
  setAllFilterAnalyticsState,
  setFilterAnalyticsState,
} from './filterAnalyticsSlice';

const apply = (...actions: Parameters<typeof filterAnalyticsReducer>[1][]) =>
  actions.reduce(filterAnalyticsReducer, initialState);
const pick = (filterGroup: string, name: string) => ({ filterGroup, name });
const brand = (name: string) => pick('Brand', name);

/**
 * The first two have no `filterType` and so count as 'Standard'. 'Clearlane' is applied in two
 * groups on purpose, to show which one a removal affects.
 */
const applied = [
  setFilterAnalyticsState({ filter: brand('Clearlane') }),
  setFilterAnalyticsState({ filter: brand('Stopwell') }),
  setFilterAnalyticsState({ filter: brand('Clearlane'), filterType: 'One Click' }),
  setFilterAnalyticsState({ filter: pick('Price', 'Under $25'), filterType: 'Quick Filter' }),
];

test('filters are grouped by the control that was used, and by facet', () => {
  expect(apply(...applied)).toEqual([
    { groupType: 'Standard', filters: [{ filterName: 'Brand', values: ['Clearlane', 'Stopwell'] }] },
    { groupType: 'One Click', filters: [{ filterName: 'Brand', values: ['Clearlane'] }] },
    { groupType: 'Quick Filter', filters: [{ filterName: 'Price', values: ['Under $25'] }] },
  ]);
});

test('removing a filter removes its first occurrence, and the entry once it is empty', () => {
  const remove = removeFilterAnalyticsState({ filter: brand('Clearlane') });
  const [standard, oneClick] = apply(...applied, remove);
  // Groups are searched in their fixed order, so 'Standard' loses 'Clearlane' first and 'One
  // Click' keeps its own.
  expect(standard?.filters).toEqual([{ filterName: 'Brand', values: ['Stopwell'] }]);
  expect(oneClick?.filters).toEqual([{ filterName: 'Brand', values: ['Clearlane'] }]);

  // The second removal no longer finds the name in 'Standard' and moves on to 'One Click'. Its
  // only value goes, and the 'Brand' entry with it.
  expect(apply(...applied, remove, remove)[1]?.filters).toEqual([]);
  // An unknown name must return the same state object, not an equal copy.
  expect(apply(remove)).toBe(initialState);
});

test('the filters of a list replace all others', () => {
  const filters = [brand('Stopwell'), pick('Position', 'Front')];
  expect(apply(...applied, setAllFilterAnalyticsState({ filters }))).toEqual([
    {
      groupType: 'Standard',
      filters: [
        { filterName: 'Brand', values: ['Stopwell'] },
        { filterName: 'Position', values: ['Front'] },
      ],
    },
    { groupType: 'One Click', filters: [] },
    { groupType: 'Quick Filter', filters: [] },
  ]);
});
