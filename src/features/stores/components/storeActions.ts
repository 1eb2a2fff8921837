import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getErrorText } from '@/core/http/serviceErrors';
import type { AppDispatch } from '@/core/store/store';
import { leaveScreen, type ScreenNavigation } from '@/navigation/leaveScreen';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/links';
import { fetchStoresBySearchText } from '../api/storeApi';
import { setStore } from '../state/setStore';
import type { ProductInfo, StoreRecord } from '../state/storeRecords';
import { getCurrentPosition, openMapsDirections, requestAndroidLocationPermission } from './location';

export { getTodayDay } from '../state/openingHours';

/** How a store was searched for. */
export const TEXT_SEARCH_ANALYTICS = 'Type to Search';
export const LOCATION_SEARCH_ANALYTICS = 'Use My Location';

const SNACKBAR_DELAY_MS = 250;

/** Not every device can call. */
export const callNumber = (phone: string): Promise<void> =>
  openUrl(`tel:${phone}`).catch((error: unknown) => notifyAboutError(error));

export const getDirections = ({ address, city, state, zipCode }: StoreRecord): Promise<void> =>
  openMapsDirections(`${address}, ${city}, ${state} ${zipCode.slice(0, 5)}`);

/** "4025550142" or "+14025550142" as "(402) 555-0142"; null for what can't be called. */
export const getPhoneNumber = (phone?: string): string | null =>
  phone && phone.length >= 10 ? phone.replace(/(?:\+?1)?(\d{3})(\d{3})(\d{4})/, '($1) $2-$3') : null;

/**
 * Makes a store the customer's own and closes the list that it was chosen from, unless they have left that already, or
 * have chosen another one meanwhile. `onDone` follows when the list is gone. Rejects when the store couldn't be set.
 */
export async function setStoreHandler(
  store: StoreRecord,
  dispatch: AppDispatch,
  navigation: ScreenNavigation,
  isLatest: () => boolean,
  onDone: () => void,
): Promise<void> {
  const { errorMessage, result, error = new Error(errorMessage) } = await dispatch(setStore(store));
  if (!result) throw error;
  if (!isLatest()) return;
  leaveScreen(navigation);
  setTimeout(onDone, SNACKBAR_DELAY_MS);
}

/** `search` is the text that was typed, or the label of the place. */
export function trackStoreSelectAnalytics(hadStore: boolean, search: string): void {
  trackEvent(
    hadStore ? 'Change_store_completed' : 'set_store_completed',
    search.includes(LOCATION_SEARCH_ANALYTICS)
      ? { setStoreMethod: LOCATION_SEARCH_ANALYTICS, storeUsemyLocation: search }
      : { setStoreMethod: TEXT_SEARCH_ANALYTICS, searchMethod: search },
  );
}

export const hasLocationPermission = requestAndroidLocationPermission;

const NO_POSITION =
  "We couldn't find out where you are. Check that your phone's location is on, or enter a city, state or Zip Code.";

/** Searches the stores around the phone. Never rejects: `onFailure` is told what the customer can read. */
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
    trackEvent('setStoreFailure', {
      errorMsgType: 'Store Failure Search',
      errorMsg: (error as Error).message || String(error),
      setStoreMethod: LOCATION_SEARCH_ANALYTICS,
      storeUsemyLocation: label,
    });
    onFailure?.(isFound ? getErrorText(error) : NO_POSITION);
  } finally {
    setLoading(false);
  }
}

/** Opens the list in which the customer chooses their store. */
export const openStoreSearch = (): void =>
  appNavigationContainerRef.navigate('StoreSearchModal', { screen: 'StoreSearch', params: {} });

/** Opens the stores that have a product. */
export const openNearbyStores = ({ name, id, imageUrl, skuNumber, partNumber }: ProductInfo): void =>
  appNavigationContainerRef.navigate('StoreSearchModal', {
    screen: 'NearbyStores',
    params: { productInfo: { name, id, imageUrl, skuNumber, partNumber } },
  });
