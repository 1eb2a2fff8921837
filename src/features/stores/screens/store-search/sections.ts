import type { StoreRecord } from '../../state/storeRecords';
import { LOCATION_SEARCH_ANALYTICS } from './searchStores';

export const YOUR_STORE = 'Your Store';

const isSame = (one: StoreRecord, other: StoreRecord) => one.storeNum === other.storeNum;

/** The customer's own store, as far away as the others are counted from. */
export const getOwnStore = (stores: StoreRecord[] = [], preferredStore: StoreRecord | null) =>
  preferredStore && {
    ...preferredStore,
    miles: stores.find((store) => isSame(store, preferredStore))?.miles,
  };

/**
 * What was found, without the customer's own store where that comes first. Elsewhere it says the same as on top: more is
 * known of it than a search tells, such as whether it is open by its own clock.
 */
export function getShownStores(stores: StoreRecord[] = [], ownStore: StoreRecord | null) {
  if (!ownStore) return stores;
  const others = stores[0] && isSame(stores[0], ownStore) ? stores.slice(1) : stores;
  return others.map((store) => (isSame(store, ownStore) ? ownStore : store));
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
