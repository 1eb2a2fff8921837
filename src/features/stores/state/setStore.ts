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
  /** Whether the store is now the customer's. */
  result: boolean;
  /** In it the back end may say why not. */
  error?: unknown;
}

/** Makes a store the customer's own, here and at the back end. Never rejects. */
export const setStore =
  ({ storeNum }: Pick<StoreRecord, 'storeNum'>): AppThunk<Promise<StoreChange>> =>
  (dispatch, getState) =>
    changeStore(async () => {
      // Asked for at once: on a slow phone each of the two takes a second.
      const details = getStoreDetails(storeNum);
      details.catch(() => {}); // matters only if the store could be set, below
      const reply = await withTimeout(setPreferredStore({ storeId: storeNum }));
      const { storeDetails } = await details;
      if (!storeDetails) throw new Error(`There are no details of store ${storeNum}.`);
      await setCustomCookie({ preferredStoreId: storeDetails.storeNumber });
      dispatch(updatePreferredStore(storeDetails));
      return { errorMessage: '', result: reply === '' };
    }).catch(async (error: unknown) => {
      // Where an answer is lost, the page header tells whose store it is now.
      if (!isRejection(error)) await fetchUserHeaderDetailsData();
      const isMade = getStoreId(getState()) === storeNum;
      return isMade
        ? { errorMessage: '', result: true }
        : { errorMessage: (error as Error).message, result: false, error };
    });
