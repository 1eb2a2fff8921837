import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { dispatch, getState } from '@/core/store/storeAccess';
import { getStoreDetails } from '../api/storeApi';
import { getStoreId, updatePreferredStore } from './storesSlice';

/** Stores open and close on the quarter hour, which is the same one in every time zone. */
const getQuarter = () => Math.floor(Date.now() / (15 * 60_000));

let readIn = getQuarter();

/** Reads the customer's store again as soon as it may have opened or closed since the last time. */
export async function keepStoreCurrent(): Promise<void> {
  const storeNum = getStoreId(getState());
  if (!storeNum || readIn === getQuarter()) return;
  readIn = getQuarter();
  try {
    const { storeDetails } = await getStoreDetails(storeNum);
    const isStillChosen = getStoreId(getState()) === storeNum;
    if (storeDetails && isStillChosen) dispatch(updatePreferredStore(storeDetails));
  } catch (error) {
    readIn = 0; // the next visit asks again
    notifyAboutError(error);
  }
}
