import { useState } from 'react';
import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { toFailureText } from '@/analytics/reporting/toFailureText';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { getErrorText } from '@/core/http/serviceErrors';
import { useAppDispatch } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import type { ScreenNavigation } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { setStoreHandler, trackStoreSelectAnalytics } from '../components/storeActions';
import type { StoreRecord } from '../state/storeRecords';
import { getPreferredStore } from '../state/storesSlice';

const NOT_SET = 'Error occured while selecting a store. Please try again later.';

/**
 * For a list of stores: makes one the customer's own, one at a time, closes the list and says so. Otherwise the list stays
 * as it is.
 */
export function useSelectStore(navigation: ScreenNavigation) {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();
  const [runOne] = useOneAtATime();
  const [busyStore, setBusyStore] = useState<StoreRecord>();

  const selectStore = (store: StoreRecord, searchText = '') =>
    runOne(async () => {
      const hadStore = !!getPreferredStore(getState());
      setBusyStore(store);
      try {
        await setStoreHandler(store, dispatch, navigation, () =>
          showSnackbar({ text: `Store set to ${store.address}` }),
        );
        trackStoreSelectAnalytics(hadStore, searchText);
      } catch (error) {
        AppCenterTracker.trackEvent('set_store_error', {
          error: toFailureText(error),
          selectedStore: JSON.stringify(store),
        });
        showAlert('Kestrova', getErrorText(error, NOT_SET));
      }
      // Also after a success: the list stays where the customer has opened a store's details meanwhile.
      setBusyStore(undefined);
    });

  return { selectStore: (...args: Parameters<typeof selectStore>) => void selectStore(...args), busyStore };
}
