import { setCustomCookie } from '@/core/cookies/cookies';
import { isRejection } from '@/core/http/serviceErrors';
import { withTimeout } from '@/core/withTimeout';
import { fetchUserHeaderDetailsData } from '@/core/session/pageHeader';
import type { AppThunk } from '@/core/store/store';
import { getStoreDetails, setPreferredStore } from '../api/storeApi';
import type { StoreRecord } from './storeRecords';
import { getStoreId, updatePreferredStore } from './storesSlice';
import { changeStore } from './storeRequests';

interface StoreChange {
  errorMessage: string;
  /** True if the store is now the preferred one. */
  result: boolean;
  /** May contain a message from the back end. */
  error?: unknown;
}

/** Makes a store the preferred one, in the app and at the back end. Never rejects. */
export const setStore =
  ({ storeNum }: Pick<StoreRecord, 'storeNum'>): AppThunk<Promise<StoreChange>> =>
  (dispatch, getState) =>
    changeStore(async () => {
      // Sent at the same time as the change, because each request takes a second on a slow phone.
      const details = getStoreDetails(storeNum);
      details.catch(() => {}); // Without this, a rejection before the `await` below would count as unhandled.
      const reply = await withTimeout(setPreferredStore({ storeId: storeNum }));
      const { storeDetails } = await details;
      if (!storeDetails) throw new Error(`There are no details of store ${storeNum}.`);
      await setCustomCookie({ preferredStoreId: storeDetails.storeNumber });
      dispatch(updatePreferredStore(storeDetails));
      return { errorMessage: '', result: reply === '' };
    }).catch(async (error: unknown) => {
      // If the reply was lost, the page header tells which store is the preferred one now.
      if (!isRejection(error)) await fetchUserHeaderDetailsData();
      const isMade = getStoreId(getState()) === storeNum;
      return isMade
        ? { errorMessage: '', result: true }
        : { errorMessage: (error as Error).message, result: false, error };
    });
