import { LOCATION_SEARCH_ANALYTICS } from '../../components/storeActions';
import type { StoreRecord } from '../../state/storeRecords';

export const YOUR_STORE = 'Your Store';

/** What was found, without the customer's own store where that comes first. */
export const getShownStores = (stores: StoreRecord[] = [], preferredStore: StoreRecord | null) =>
  preferredStore && stores[0]?.storeNum === preferredStore.storeNum ? stores.slice(1) : stores;

function getTitle(searchText: string): string {
  if (searchText.includes(LOCATION_SEARCH_ANALYTICS)) return 'Stores near Your Location';
  return searchText ? `Stores near "${searchText}"` : 'Nearby Stores';
}

export function getSections(
  preferredStore: StoreRecord | null,
  shownStores: StoreRecord[],
  searchText: string,
): { title: string; data: StoreRecord[] }[] {
  return [
    { title: YOUR_STORE, data: preferredStore ? [preferredStore] : [] },
    { title: getTitle(searchText), data: shownStores },
  ].filter(({ data }) => data.length > 0);
}
