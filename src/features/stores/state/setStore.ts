import { setCustomCookie } from '@/core/cookies/cookies';
import { changeStore } from '@/core/session/pageHeader';
import type { AppThunk } from '@/core/store/store';
import { getStoreDetails, setPreferredStore } from '../api/storeApi';
import type { StoreRecord } from './storeRecords';
import { updatePreferredStore } from './storesSlice';

interface StoreChange {
  errorMessage: string;
  /** Whether the store is now the customer's. */
  result: boolean;
}

/** Makes a store the customer's own, here and at the back end. Never rejects. */
export const setStore =
  ({ storeNum }: Pick<StoreRecord, 'storeNum'>): AppThunk<Promise<StoreChange>> =>
  (dispatch) =>
    changeStore(async () => {
      const reply = await setPreferredStore({ storeId: storeNum });
      const { storeDetails } = await getStoreDetails(storeNum);
      if (!storeDetails) throw new Error(`There are no details of store ${storeNum}.`);
      await setCustomCookie({ preferredStoreId: storeDetails.storeNumber });
      dispatch(updatePreferredStore(storeDetails));
      return { errorMessage: '', result: reply === '' };
    }).catch((error: unknown) => ({ errorMessage: (error as Error).message, result: false }));
