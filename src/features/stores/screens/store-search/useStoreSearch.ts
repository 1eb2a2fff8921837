import { useEffect, useEffectEvent, useState } from 'react';
import { getErrorText } from '@/core/http/serviceErrors';
import { numberRuns } from '@/core/numberRuns';
import { useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import { fetchStoresBySearchText } from '../../api/storeApi';
import type { StoreRecord } from '../../state/storeRecords';
import { getPreferredStore, isStoreChosen } from '../../state/storesSlice';

/** Why a search has no answer. */
export interface SearchFailure {
  message: string;
  /** Absent when another try would end the same way. */
  retry?: () => void;
}

/** The stores that the customer looks for. At first, those around the one that they have. */
export function useStoreSearch() {
  /** What was typed, or the label of the phone's position. */
  const [searchText, setSearchText] = useState('');
  const [stores, setStores] = useState<StoreRecord[]>();
  const [isSearching, setSearching] = useState(false);
  const [selectedStore, setSelectedStore] = useState<StoreRecord>();
  const [failure, setFailure] = useState<SearchFailure>();
  const [startRun] = useState(numberRuns);

  const startSearch = () => {
    setSelectedStore(undefined);
    setFailure(undefined);
    return startRun();
  };

  const searchAroundStore = async () => {
    const store = getPreferredStore(getState());
    if (!store) return;
    const isNewest = startSearch();
    setSearching(true);
    const answer = await fetchStoresBySearchText(`${store.latitude},${store.longitude}`).catch(
      (error: unknown) => ({ message: getErrorText(error), retry: () => void searchAroundStore() }),
    );
    if (!isNewest()) return;
    setSearching(false);
    setStores(Array.isArray(answer) ? answer : []);
    if (!Array.isArray(answer)) setFailure(answer);
  };
  // A link may open the list before the customer's store is known.
  const hasStore = useAppSelector(isStoreChosen);
  const open = useEffectEvent(() => {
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
    /** What the search bar tells. */
    bar: {
      updateSearchText: setSearchText,
      onStartSearch: startSearch,
      updateSearchList: setStores,
      setLoading: setSearching,
      onFailure: setFailure,
    },
  };
}
