/*
 * Keeps the results, loading flag, failure and selected store of the search, whichever way it was
 * started. Each search begins with onStartSearch, which makes it the latest one and returns
 * setters that go dead once another search starts. The hook itself uses the same path to search
 * around the preferred store as soon as there is one.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getErrorText } from '@/core/http/serviceErrors';
import { latestOnly } from '@/core/latestOnly';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { fetchStoresBySearchText } from '../../api/storeApi';
import type { StoreRecord } from '../../state/storeRecords';
import { getPreferredStore, isStoreChosen } from '../../state/storesSlice';
import type { SearchFailure, StoreSearch } from './searchStores';

/** The state of the store search. It starts with the stores near the preferred one. */
export function useStoreSearch() {
  /** The text that the customer has typed, or "Use My Location" with the coordinates. */
  const [searchText, setSearchText] = useState('');
  const [stores, setStores] = useState<StoreRecord[]>();
  const [isSearching, setSearching] = useState(false);
  const [selectedStore, setSelectedStore] = useState<StoreRecord>();
  const [failure, setFailure] = useState<SearchFailure>();
  // latestOnly is passed as the initializer, so React calls it for the initial state and the
  // returned function survives re-renders. A new one per render would forget which search came
  // last.
  const [dropPrevious] = useState(latestOnly);

  const onStartSearch = (): StoreSearch => {
    const isLatest = dropPrevious();
    const whileLatest =
      <Value>(update: (value: Value) => void) =>
      (value: Value) => {
        // Checked when a value arrives, not when the search starts, so a slow answer can't
        // overwrite the results of a newer search.
        if (isLatest()) update(value);
      };
    // The selection and failure belong to the old results and go at once, while the old stores
    // stay until the new search replaces them.
    setSelectedStore(undefined);
    setFailure(undefined);
    return {
      updateSearchText: whileLatest(setSearchText),
      updateSearchList: whileLatest(setStores),
      setLoading: whileLatest(setSearching),
      onFailure: whileLatest(setFailure),
    };
  };

  const searchAroundStore = async () => {
    const store = getPreferredStore(getState());
    if (!store) return;
    const { updateSearchList, setLoading, onFailure } = onStartSearch();
    setLoading(true);
    try {
      updateSearchList(await fetchStoresBySearchText(`${store.latitude},${store.longitude}`));
    } catch (error) {
      updateSearchList([]);
      onFailure({ message: getErrorText(error), retry: () => void searchAroundStore() });
    } finally {
      setLoading(false);
    }
  };
  // A link may open the list before the preferred store has loaded.
  const hasStore = useAppSelector(isStoreChosen);
  const open = useEffectEvent(() => {
    // An undefined list means that no search has delivered yet; an empty array is a result and
    // doesn't trigger another one. A search that is already running isn't replaced either.
    if (!stores && !isSearching) void searchAroundStore();
  });
  useEffect(() => {
    if (hasStore) open();
  }, [hasStore]);

  return {
    searchText,
    stores,
    isSearching,
    selectedStore,
    setSelectedStore,
    failure,
    onStartSearch,
  };
}
