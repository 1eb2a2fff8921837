import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';
import { fetchStoresBySearchText } from '../../api/storeApi';
import { type LOCATION_SEARCH_ANALYTICS, TEXT_SEARCH_ANALYTICS } from '../../components/storeActions';
import type { StoreRecord } from '../../state/storeRecords';

/** Why a search has no answer. */
export interface SearchFailure {
  message: string;
  /** Absent when another try would end the same way. */
  retry?: () => void;
}

/** What a search tells its screen. Nobody listens any more once a newer one has begun. */
export interface StoreSearch {
  updateSearchText: (text: string) => void;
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

export async function searchByText(onStartSearch: () => StoreSearch, place: string): Promise<void> {
  const { updateSearchText, updateSearchList, setLoading, onFailure } = onStartSearch();
  updateSearchText(place);
  const query = place.replaceAll(' ', '');
  updateSearchList([]);
  setLoading(true);
  try {
    updateSearchList(await fetchStoresBySearchText(query));
  } catch (failure) {
    trackAnalyticsError(TEXT_SEARCH_ANALYTICS, (failure as Error).message || String(failure), query);
    // A place that the locator doesn't know has no stores, and won't have any at another try.
    if (isRejection((failure as Error).cause)) return;
    onFailure({ message: getErrorText(failure), retry: () => void searchByText(onStartSearch, place) });
  } finally {
    setLoading(false);
  }
}
