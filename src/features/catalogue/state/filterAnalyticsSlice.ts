import type { Refinement } from './productRecords';

/**
 * The names that analytics has for the places with filters. "One Click" is a quick filter that applies at once, and
 * "Quick Filter" is the sheet that the others open. "Standard" is the screen with all filters.
 */
export type FilterType = 'Standard' | 'One Click' | 'Quick Filter';

export interface FilterAnalyticsEntry {
  /** The name of the facet. */
  filterName: string;
  /** In the order in which they were applied, with repetitions. */
  values: string[];
}

export interface FilterAnalyticsGroup {
  groupType: FilterType;
  filters: FilterAnalyticsEntry[];
}

/** The applied filters. Only analytics uses them. */
export type FilterAnalyticsState = FilterAnalyticsGroup[];

type AppliedFilter = Pick<Refinement, 'filterGroup' | 'name'>;

export const initialState: FilterAnalyticsState = [
  { groupType: 'Standard', filters: [] },
  { groupType: 'One Click', filters: [] },
  { groupType: 'Quick Filter', filters: [] },
];

export const FILTER_ANALYTICS_SET_STATE = 'trelapp/filterAnalytics/FILTER_ANALYTICS_SET_STATE';
export const FILTER_ANALYTICS_SET_ALL_STATE = 'trelapp/filterAnalytics/FILTER_ANALYTICS_SET_ALL_STATE';
export const FILTER_ANALYTICS_REMOVE_STATE = 'trelapp/filterAnalytics/FILTER_ANALYTICS_REMOVE_STATE';

export const setFilterAnalyticsState = (payload: { filter: AppliedFilter; filterType?: FilterType | '' }) =>
  ({ type: FILTER_ANALYTICS_SET_STATE, payload }) as const;
export const setAllFilterAnalyticsState = (payload: { filters: AppliedFilter[] }) =>
  ({ type: FILTER_ANALYTICS_SET_ALL_STATE, payload }) as const;
export const removeFilterAnalyticsState = (payload: { filter: Pick<Refinement, 'name'> }) =>
  ({ type: FILTER_ANALYTICS_REMOVE_STATE, payload }) as const;

type FilterAnalyticsAction = ReturnType<
  typeof setFilterAnalyticsState | typeof setAllFilterAnalyticsState | typeof removeFilterAnalyticsState
>;

const replaceAt = <Item>(list: Item[], position: number, item: Item) =>
  list.map((old, i) => (i === position ? item : old));

function addValue(entries: FilterAnalyticsEntry[], { filterGroup, name }: AppliedFilter) {
  const position = entries.findIndex(({ filterName }) => filterName === filterGroup);
  const entry = entries[position];
  if (!entry) return [...entries, { filterName: filterGroup, values: [name] }];
  return replaceAt(entries, position, { ...entry, values: [...entry.values, name] });
}

const addFilter = (
  groups: FilterAnalyticsState,
  filter: AppliedFilter,
  filterType: FilterType = 'Standard',
): FilterAnalyticsState =>
  groups.map((group) =>
    group.groupType === filterType ? { ...group, filters: addValue(group.filters, filter) } : group,
  );

/** Removes the first occurrence of the name, and the entry if it has no other value. */
function removeValue(groups: FilterAnalyticsState, name: string): FilterAnalyticsState {
  const hasName = ({ values }: FilterAnalyticsEntry) => values.includes(name);
  const groupPosition = groups.findIndex(({ filters }) => filters.some(hasName));
  const group = groups[groupPosition];
  const entry = group?.filters.find(hasName);
  if (!group || !entry) return groups;

  const values = entry.values.filter((_, i) => i !== entry.values.indexOf(name));
  const filters = group.filters.flatMap((other) => {
    if (other !== entry) return [other];
    return values.length > 0 ? [{ ...entry, values }] : [];
  });
  return replaceAt(groups, groupPosition, { ...group, filters });
}

export function filterAnalyticsReducer(
  state = initialState,
  action: FilterAnalyticsAction,
): FilterAnalyticsState {
  switch (action.type) {
    case FILTER_ANALYTICS_SET_STATE:
      return addFilter(state, action.payload.filter, action.payload.filterType || 'Standard');
    case FILTER_ANALYTICS_SET_ALL_STATE:
      return action.payload.filters.reduce((groups, filter) => addFilter(groups, filter), initialState);
    case FILTER_ANALYTICS_REMOVE_STATE:
      return removeValue(state, action.payload.filter.name);
    default:
      return state;
  }
}
