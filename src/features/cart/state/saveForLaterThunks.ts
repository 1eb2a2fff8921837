import {
  GENERIC_ERROR_MESSAGE,
  LOADING_TAGS,
  REQUEST_FAILED,
  SAVE_FOR_LATER_MAX_QUANTITY,
  SAVED_LIST_ERROR,
} from '@/core/constants';
import { latestOnly } from '@/core/latestOnly';
import { guardCustomer } from '@/core/session/guardCustomer';
import { addError, removeErrors } from '@/core/store/errors';
import { getLoadingSelector, whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { showAlert } from '@/platform/alert';
import { mappedCartItemToSaveForLater, SFLService } from '../api/sflService';
import type { CartItem } from './cartRecords';
import { removeItemFromCart } from './cartThunks';
import { appendSaveForLater, type SavedOrderLineItem, setSaveForLaterState } from './saveForLaterSlice';
import { trackSaveForLaterEvent } from './trackSaveForLater';

const { SAVE_FOR_LATER, SAVE_FOR_LATER_APPEND, SAVE_FOR_LATER_DELETE, MOVE_TO_SAVE_FOR_LATER } = LOADING_TAGS;

const startFirstPage = latestOnly();

const readPage =
  (pageNumber: number): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const customer = guardCustomer();
    const isFirst = pageNumber === 1;
    const isLatest = isFirst ? startFirstPage() : () => true;
    const { items } = getState().saveForLater;
    const page = await SFLService.get({ pageNumber: String(pageNumber) });
    if (customer.hasChanged() || !isLatest()) return;
    if (!page) {
      if (isFirst) dispatch(addError({ id: SAVED_LIST_ERROR, message: GENERIC_ERROR_MESSAGE }));
      return;
    }
    dispatch(removeErrors([SAVED_LIST_ERROR]));
    if (isFirst) dispatch(setSaveForLaterState(page));
    // Another phone has changed the list, so the pages overlap or have a gap.
    else if (getState().saveForLater.count !== page.count) await dispatch(readPage(1));
    // If the list has changed meanwhile, this page no longer follows it.
    else if (getState().saveForLater.items === items) dispatch(appendSaveForLater(page));
  };

/** Reads a page of the saved list. The first page replaces the list, later ones are appended. */
export const fetchSaveForLaterItems =
  (pageNumber = 1, handleLoading = true): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const read = () => dispatch(readPage(pageNumber));
    if (!handleLoading) return read();
    const tag = pageNumber > 1 ? SAVE_FOR_LATER_APPEND : SAVE_FOR_LATER;
    if (!getLoadingSelector(getState(), tag)) await whileLoading(tag, read);
  };

/** Saves an item. When the answer is lost, the list is read to see whether it has the item. */
async function save(item: CartItem, storeNumber: string): Promise<{ count: number } | { failure: string }> {
  const count = await SFLService.post(mappedCartItemToSaveForLater(item, storeNumber));
  if (count !== undefined) return { count };
  const list = await SFLService.get();
  if (!list) return { failure: REQUEST_FAILED };
  if (list.items.some(({ skuId }) => skuId === item.skuNumber)) return { count: list.count };
  return { failure: 'Item could not be added to save for later. Please try again later.' };
}

/** Moves a line of the cart to the saved list. Resolves to an error text when that fails. */
export const moveToSaveForLater =
  (item: CartItem): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const report = (
      eventName: Parameters<typeof trackSaveForLaterEvent>[0]['eventName'],
      errorMsg?: string,
      errorMsgType = '',
    ) =>
      trackSaveForLaterEvent({
        eventName,
        item,
        selectedFulfillmentId: item.selectedMethod?.fulfillmentTypeId,
        fulfillmentOptions: item.fulfillmentOptions,
        error: errorMsg ? { errorMsg, errorMsgType } : undefined,
      });

    const limit = getState().globalConfig.savedOrderItemThreshold || SAVE_FOR_LATER_MAX_QUANTITY;
    if (getState().saveForLater.count >= limit) {
      report('save_for_later_max_reached');
      showAlert(
        'Save for Later limit reached',
        `You've reached the maximum of ${limit} items in your Save for Later list.\r\n\r\nConsider moving items to your cart for a seamless checkout experience.`,
      );
      return undefined;
    }
    return whileLoading(MOVE_TO_SAVE_FOR_LATER, async () => {
      const result = await save(item, getStoreId(getState()));
      if ('failure' in result) {
        report('save_for_later_Failure', result.failure, 'Move to SFL Failure');
        return result.failure;
      }
      dispatch(setSaveForLaterState(result));
      const failure = await dispatch(removeItemFromCart({ cartItem: item }));
      // With `false` this runs even while the list is being read: that read may have missed the item.
      void dispatch(fetchSaveForLaterItems(1, false));
      if (failure) {
        report('save_for_later_Failure', failure, 'Remove SFL from Cart Failure');
        return 'The item was saved for later, but is still in your cart, too. Please remove it here.';
      }
      dispatch(setSaveForLaterState({ moveToSFLSuccess: true }));
      report('save_for_later_successful');
      return undefined;
    });
  };

interface Removal {
  item: SavedOrderLineItem;
  trackAnalytics?: boolean;
}

/** Hides an item at once, and reads the list again in the background. */
const removeFromList =
  (skuId: string): AppThunk =>
  (dispatch, getState) => {
    const { items, count } = getState().saveForLater;
    const otherItems = items.filter((item) => item.skuId !== skuId);
    if (otherItems.length < items.length)
      dispatch(setSaveForLaterState({ items: otherItems, count: count - 1 }));
    void dispatch(fetchSaveForLaterItems(1, false));
  };

/** Removes an item from the saved list, and reads its first page again. Resolves to whether the item was removed. */
export const deleteSaveForLaterItem =
  ({ item, trackAnalytics = false }: Removal): AppThunk<Promise<boolean>> =>
  (dispatch, getState) =>
    whileLoading(SAVE_FOR_LATER_DELETE, async () => {
      const { count } = getState().saveForLater;
      const isAnswered = await SFLService.del(item.skuId);
      if (isAnswered) dispatch(removeFromList(item.skuId));
      // Without an answer, a shorter list shows that the item was removed. The item itself may be on a later page.
      else await dispatch(fetchSaveForLaterItems(1, false));
      const isDone = isAnswered || getState().saveForLater.count < count;
      if (trackAnalytics)
        trackSaveForLaterEvent({
          eventName: isDone ? 'save_for_later_removing' : 'save_for_later_removing_failure',
          item,
        });
      return isDone;
    });
