import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';
import { showAlert } from '@/platform/alert';
import { findPosition, hasPermission, requestPermission } from '@/platform/geolocation';
import type { Position } from '@/platform/geolocation/types';
import { fetchStoresBySearchText } from '../../api/storeApi';
import type { StoreRecord } from '../../state/storeRecords';

/** The ways to search for a store, for analytics. */
export const TEXT_SEARCH_ANALYTICS = 'Type to Search';
export const LOCATION_SEARCH_ANALYTICS = 'Use My Location';

export interface SearchFailure {
  message: string;
  /** Undefined when another try would fail, too. */
  retry?: () => void;
}

/** Callbacks for the state of a search. They do nothing once a newer search has started. */
export interface StoreSearch {
  updateSearchText: (text: string) => void;
  updateSearchList: (stores: StoreRecord[]) => void;
  setLoading: (isLoading: boolean) => void;
  onFailure: (failure: SearchFailure) => void;
}

export function trackAnalyticsError(
  method: typeof TEXT_SEARCH_ANALYTICS | typeof LOCATION_SEARCH_ANALYTICS,
  errorMsg: string,
  place: string,
): void {
  const failure = { errorMsgType: 'Store Failure Search', errorMsg };
  trackEvent(
    'setStoreFailure',
    method === TEXT_SEARCH_ANALYTICS
      ? { ...failure, setStoreMethod: method, searchMethod: place }
      : { ...failure, setStoreMethod: method, storeUsemyLocation: place },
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
    // The locator rejects an unknown place. That is an empty result, and another try wouldn't help.
    if (isRejection((failure as Error).cause)) return;
    onFailure({ message: getErrorText(failure), retry: () => void searchByText(onStartSearch, place) });
  } finally {
    setLoading(false);
  }
}

/** Returns whether the app may use the phone's location, without asking the customer. */
export const checkAndroidLocationPermission = (): Promise<boolean> => hasPermission().catch(() => false);

/** Asks the customer for the permission, and returns whether it is granted. */
export const requestAndroidLocationPermission = (): Promise<boolean> =>
  requestPermission().catch(() => false);

/** Rejects when the phone's position can't be determined. */
export const getCurrentPosition = (): Promise<Position> => findPosition();

/** Asks the customer, too. */
export const hasLocationPermission = requestAndroidLocationPermission;

const NO_POSITION =
  "We couldn't find out where you are. Check that your phone's location is on, or enter a city, state or Zip Code.";

/** Searches for stores near the phone. Never rejects: `onFailure` gets a message for the customer. */
export async function locationSearch(
  setSearchText: (text: string) => void,
  setLoading: (isLoading: boolean) => void,
  setStores: (stores: StoreRecord[]) => void,
  onFailure?: (message: string) => void,
): Promise<void> {
  const isAllowed = await hasLocationPermission();
  setLoading(true);
  setStores([]);
  if (!isAllowed) {
    setLoading(false);
    showAlert('Error', 'Permissions for location not granted');
    return;
  }
  const label = `${LOCATION_SEARCH_ANALYTICS} – `;
  let isFound = false;
  try {
    const { latitude, longitude } = await getCurrentPosition();
    isFound = true;
    setStores(await fetchStoresBySearchText(`${latitude},${longitude}`));
    setSearchText(`${label}${latitude}:${longitude}`);
  } catch (error) {
    trackAnalyticsError(LOCATION_SEARCH_ANALYTICS, (error as Error).message || String(error), label);
    onFailure?.(isFound ? getErrorText(error) : NO_POSITION);
  } finally {
    setLoading(false);
  }
}
