/*
 * Puts one more of a saved item into the cart and then takes it off the saved list. `addOneMore`
 * supplies the quantity, `moveToCart` loads the delivery options, picks one that fits, sends the
 * item and finally deletes the saved copy. Adding comes before deleting, so that a failed request
 * leaves the item on the list instead of losing it. Failures are reported to analytics and end in
 * false rather than in an exception of their own.
 */
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { GENERIC_ERROR_MESSAGE, LOADING_TAGS } from '@/core/constants';
import { guardCustomer } from '@/core/session/guardCustomer';
import { whileLoading } from '@/core/store/loading';
import type { AppThunk } from '@/core/store/store';
import { getDefaultFulfillmentOption } from '@/features/fulfillment/state/deliveryChoice';
import { type SkuFulfillmentOption, VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { showAlert } from '@/platform/alert';
import { addProductToCart } from '../api/addProductToCart';
import { SFLService } from '../api/sflService';
import { addOneMore } from './addOneMore';
import { MAX_LINE_QUANTITY } from './cartRecords';
import { getCartLine } from './cartSlice';
import { refreshCartThunk } from './cartThunks';
import { type SavedOrderLineItem, setUnavailableSaveForLaterItem } from './saveForLaterSlice';
import { deleteSaveForLaterItem } from './saveForLaterThunks';
import { trackSaveForLaterEvent } from './trackSaveForLater';

/**
 * Gives a saved item the shape that `addProductToCart` takes. A saved item has only one product
 * id, which fills both id fields, and its prices become strings. The vehicle isn't part of this
 * shape; it is passed separately as `vehicleInfo`.
 */
const mapSFLBasicProduct = (item: SavedOrderLineItem, fulfillmentOptions: SkuFulfillmentOption[]) => ({
  name: item.skuDisplayName,
  id: item.productId,
  parentProductId: item.productId,
  skuNumber: item.skuId,
  price: String(item.unitPrice),
  corePrice: String(item.corePrice),
  partNumber: item.partNumber,
  imageUrl: item.imageUrl,
  vehicleFitmentLabel: VehicleFitment.NOT_VEHICLE_SPECIFIC,
  fulfillmentOptions,
  categoryId: '',
  brandName: '',
  discountPrice: '',
});

/** The delivery method for a quantity of an item: that of the line in the cart, if it has enough stock. */
export function getMatchingFulfillmentOption(
  quantity: number,
  line: { fulfillmentTypeId: number } | undefined,
  options: readonly SkuFulfillmentOption[],
  configuredType?: number,
): SkuFulfillmentOption | undefined {
  if (!line) {
    // `getDefaultFulfillmentOption` looks only at the first home delivery, so unavailable ones are filtered out before.
    const available = options.filter((option) => option.available);
    return getDefaultFulfillmentOption(configuredType, available);
  }
  // An option without a known stock counts as 0 and drops out. If the line uses next day with 5 in
  // stock and home delivery has 30, a quantity of 5 keeps next day, but 6 leaves only home
  // delivery. If no option has enough, the result is undefined.
  const enough = options.filter(({ availableQty = 0 }) => availableQty >= quantity);
  return enough.find(({ fulfillmentTypeId }) => fulfillmentTypeId === line.fulfillmentTypeId) ?? enough[0];
}

interface Move {
  item: SavedOrderLineItem;
  addMonetateEvent?: AddMonetateEvent;
}

const errorMsgType = 'Move to Cart Failure';

/**
 * For the case that the cart took the item but the deletion failed. The cart isn't rolled back, so
 * the customer has to finish the job.
 */
const STILL_SAVED =
  'The item is in your cart now, but may still be saved for later, too. Please remove it here.';

/** Adds a saved item to the cart and removes it from the list. Resolves to whether both worked. */
const moveToCart =
  ({ item, addMonetateEvent }: Move, quantity: number): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Has to be taken before the first await, so that a change of customer during the request can
    // be noticed.
    const customer = guardCustomer();
    // This decides two things further down: which delivery method is preferred, and whether the
    // request updates a line or creates one.
    const line = getCartLine(getState(), item.skuId);
    if (quantity > MAX_LINE_QUANTITY) {
      await dispatch(deleteSaveForLaterItem({ item }));
      trackSaveForLaterEvent({ eventName: 'move_to_cart', item });
      return false;
    }
    const fulfillmentOptions = await SFLService.getFulfillment(item.skuId);
    // Guests get these options too. If the session has ended, the item would land in the cart of a guest.
    if (customer.hasChanged()) return false;
    // Catches only a missing answer. An empty list is truthy and goes on to the search for a
    // method below.
    if (!fulfillmentOptions) {
      const error = { errorMsg: 'Item has no available fulfillment options', errorMsgType };
      trackSaveForLaterEvent({ eventName: 'move_to_cart_Failure_no_fulfillments', item, error });
      showAlert('Error', GENERIC_ERROR_MESSAGE);
      return false;
    }
    const fulfillmentTypeId = getMatchingFulfillmentOption(
      quantity,
      line,
      fulfillmentOptions,
      getState().globalConfig.defaultFulfillmentOption,
    )?.fulfillmentTypeId;
    const common = { item, selectedFulfillmentId: fulfillmentTypeId, fulfillmentOptions };
    // No option fits, so nothing is sent to the cart. The item stays on the list and is marked
    // there as unavailable.
    if (!fulfillmentTypeId) {
      dispatch(setUnavailableSaveForLaterItem(item.skuId));
      const error = { errorMsg: 'Item is no longer available', errorMsgType };
      trackSaveForLaterEvent({ ...common, eventName: 'move_to_cart_Failure_item_unavailable', error });
      return false;
    }
    const isAdded = await addProductToCart({
      item: mapSFLBasicProduct(item, fulfillmentOptions),
      fulfillmentTypeId,
      quantity: String(quantity),
      isUpdatingCartItem: !!line,
      vehicleInfo: item.vehicleId ? { catalogVehicleId: item.vehicleId } : null,
      storeId: getStoreId(getState()),
      handleHapticFeedback: false,
      addMonetateEvent,
    });
    // The saved copy hasn't been touched at this point, so the customer can try again.
    if (!isAdded) {
      const error = { errorMsg: 'Unable to move item to cart', errorMsgType };
      trackSaveForLaterEvent({ ...common, eventName: 'move_to_cart_Failure', error });
      return false;
    }
    // Not awaited, so the deletion doesn't have to wait until the cart has been loaded again.
    void dispatch(refreshCartThunk(true));
    const isMoved = await dispatch(deleteSaveForLaterItem({ item }));
    if (!isMoved) showAlert('Error', STILL_SAVED);
    // Sent even if the deletion failed, because the item is in the cart either way. Only the
    // return value tells the two cases apart.
    trackSaveForLaterEvent({ ...common, eventName: 'move_to_cart' });
    return isMoved;
  };

/** Moves one of a saved item to the cart. Resolves to whether it was moved. */
export const moveItemToCart =
  (move: Move): AppThunk<Promise<boolean | undefined>> =>
  (dispatch) =>
    whileLoading(LOADING_TAGS.SAVE_FOR_LATER, () =>
      addOneMore(move.item.skuId, (quantity) => dispatch(moveToCart(move, quantity))),
    );
