import { useState } from 'react';
import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { serializeError } from '@/analytics/reporting/errorText';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getErrorText } from '@/core/http/serviceErrors';
import { latestOnly } from '@/core/latestOnly';
import { useAppDispatch } from '@/core/store/hooks';
import type { AppDispatch } from '@/core/store/store';
import { getState } from '@/core/store/storeAccess';
import { leaveScreen, type ScreenNavigation } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { setStore } from '../state/setStore';
import type { StoreRecord } from '../state/storeRecords';
import { getPreferredStore } from '../state/storesSlice';
import { LOCATION_SEARCH_ANALYTICS, TEXT_SEARCH_ANALYTICS } from './store-search/searchStores';

const SNACKBAR_DELAY_MS = 250;

/**
 * Makes a store the preferred one and closes the list. The list stays if the customer has already left it or has chosen
 * another store meanwhile. `onDone` is called after the list has closed. Rejects when the change fails.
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

/** `search` is the typed text, or the label with the phone's position. */
export function trackStoreSelectAnalytics(hadStore: boolean, search: string): void {
  trackEvent(
    hadStore ? 'Change_store_completed' : 'set_store_completed',
    search.includes(LOCATION_SEARCH_ANALYTICS)
      ? { setStoreMethod: LOCATION_SEARCH_ANALYTICS, storeUsemyLocation: search }
      : { setStoreMethod: TEXT_SEARCH_ANALYTICS, searchMethod: search },
  );
}

const NOT_SET = 'Error occured while selecting a store. Please try again later.';

/**
 * For a list of stores: makes the pressed one the preferred store, closes the list and shows a message. After a failure
 * the list stays open. Of several presses, the last one counts.
 */
export function useSelectStore(navigation: ScreenNavigation) {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();
  const [startChoice] = useState(latestOnly);
  const [busyStore, setBusyStore] = useState<StoreRecord>();

  async function selectStore(store: StoreRecord, searchText = '') {
    if (store === busyStore) return;
    const isLatest = startChoice();
    const hadStore = !!getPreferredStore(getState());
    setBusyStore(store);
    try {
      await setStoreHandler(store, dispatch, navigation, isLatest, () =>
        showSnackbar({ text: `Store set to ${store.address}` }),
      );
      trackStoreSelectAnalytics(hadStore, searchText);
    } catch (error) {
      AppCenterTracker.trackEvent('set_store_error', {
        error: serializeError(error),
        selectedStore: JSON.stringify(store),
      });
      if (isLatest()) showAlert('Kestrova', getErrorText(error, NOT_SET));
    }
    // Also needed after a success: the list stays open if the customer has opened a store's details meanwhile.
    if (isLatest()) setBusyStore(undefined);
  }

  return { selectStore: (...args: Parameters<typeof selectStore>) => void selectStore(...args), busyStore };
}
