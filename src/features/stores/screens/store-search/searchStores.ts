import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getErrorText } from '@/core/http/serviceErrors';
import { fetchStoresBySearchText } from '../../api/storeApi';
import {
  LOCATION_SEARCH_ANALYTICS,
  locationSearch,
  TEXT_SEARCH_ANALYTICS,
} from '../../components/storeActions';
import type { StoreRecord } from '../../state/storeRecords';
import type { SearchFailure } from './useStoreSearch';

export interface StoreSearchBarProps {
  updateSearchText: (text: string) => void;
  /** Called just before a search. The answer says whether that is still the newest one. */
  onStartSearch: () => () => boolean;
  updateSearchList: (stores: StoreRecord[]) => void;
  setLoading: (isLoading: boolean) => void;
  onFailure: (failure: SearchFailure) => void;
}

export function trackAnalyticsError(
  method: typeof TEXT_SEARCH_ANALYTICS | typeof LOCATION_SEARCH_ANALYTICS,
  errorMsg: string,
  detail: string,
): void {
  const failure = { errorMsgType: 'Store Failure Search', errorMsg };
  trackEvent(
    'setStoreFailure',
    method === TEXT_SEARCH_ANALYTICS
      ? { ...failure, setStoreMethod: method, searchMethod: detail }
      : { ...failure, setStoreMethod: method, storeUsemyLocation: detail },
  );
}

/** What an older search still has to tell is dropped. */
function startSearch(screen: StoreSearchBarProps) {
  const isNewest = screen.onStartSearch();
  const whileNewest =
    <Value>(tell: (value: Value) => void) =>
    (value: Value) => {
      if (isNewest()) tell(value);
    };
  return {
    updateSearchText: whileNewest(screen.updateSearchText),
    updateSearchList: whileNewest(screen.updateSearchList),
    setLoading: whileNewest(screen.setLoading),
    onFailure: whileNewest(screen.onFailure),
  };
}

export async function searchByText(screen: StoreSearchBarProps, place: string): Promise<void> {
  const { updateSearchText, updateSearchList, setLoading, onFailure } = startSearch(screen);
  updateSearchText(place);
  const query = place.replaceAll(' ', '');
  updateSearchList([]);
  setLoading(true);
  try {
    updateSearchList(await fetchStoresBySearchText(query));
  } catch (failure) {
    trackAnalyticsError(TEXT_SEARCH_ANALYTICS, (failure as Error).message || String(failure), query);
    onFailure({ message: getErrorText(failure), retry: () => void searchByText(screen, place) });
  } finally {
    setLoading(false);
  }
}

export function searchByPosition(screen: StoreSearchBarProps, retry: () => void): Promise<void> {
  const { updateSearchText, setLoading, updateSearchList, onFailure } = startSearch(screen);
  return locationSearch(updateSearchText, setLoading, updateSearchList, (message) =>
    onFailure({ message, retry }),
  );
}
