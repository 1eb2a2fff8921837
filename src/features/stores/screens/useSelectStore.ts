import { useState } from 'react';
import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { toFailureText } from '@/analytics/reporting/toFailureText';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getErrorText } from '@/core/http/serviceErrors';
import { latestOnly } from '@/core/latestOnly';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import type { ScreenNavigation } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { setStoreHandler, trackStoreSelectAnalytics } from '../components/storeActions';
import type { StoreRecord } from '../state/storeRecords';
import { getPreferredStore } from '../state/storesSlice';

const NOT_SET = 'Error occured while selecting a store. Please try again later.';

/**
 * For a list of stores: makes one the customer's own, closes the list and says so. Otherwise the list stays as it is. Who
 * presses another one meanwhile gets that.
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
        error: toFailureText(error),
        selectedStore: JSON.stringify(store),
      });
      if (isLatest()) showAlert('Kestrova', getErrorText(error, NOT_SET));
    }
    // Also after a success: the list stays where the customer has opened a store's details meanwhile.
    if (isLatest()) setBusyStore(undefined);
  }

  return { selectStore: (...args: Parameters<typeof selectStore>) => void selectStore(...args), busyStore };
}
