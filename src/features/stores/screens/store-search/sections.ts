import type { StoreRecord } from '../../state/storeRecords';
import { LOCATION_SEARCH_ANALYTICS } from './searchStores';

export const YOUR_STORE = 'Your Store';

const isSame = (a: StoreRecord, b: StoreRecord) => a.storeNum === b.storeNum;

/** The preferred store, with its distance from the place that was searched for. */
export const getOwnStore = (stores: StoreRecord[] = [], preferredStore: StoreRecord | null) =>
  preferredStore && {
    ...preferredStore,
    miles: stores.find((store) => isSame(store, preferredStore))?.miles,
  };

/**
 * The search results. If the preferred store comes first, it is left out, because the screen shows it at the top
 * already. Further down, its own record replaces the search result, because it has more data, such as whether the store
 * is open in its time zone.
 */
export function getShownStores(stores: StoreRecord[] = [], ownStore: StoreRecord | null) {
  if (!ownStore) return stores;
  const otherStores = stores[0] && isSame(stores[0], ownStore) ? stores.slice(1) : stores;
  return otherStores.map((store) => (isSame(store, ownStore) ? ownStore : store));
}

function getTitle(searchText: string): string {
  if (searchText.includes(LOCATION_SEARCH_ANALYTICS)) return 'Stores near Your Location';
  return searchText ? `Stores near "${searchText}"` : 'Nearby Stores';
}

export function getSections(
  ownStore: StoreRecord | null,
  shownStores: StoreRecord[],
  searchText: string,
): { title: string; data: StoreRecord[] }[] {
  return [
    { title: YOUR_STORE, data: ownStore ? [ownStore] : [] },
    { title: getTitle(searchText), data: shownStores },
  ].filter(({ data }) => data.length > 0);
}
