/*
 * Supplies the two actions of a suggested item: adding one piece to the cart and opening its
 * product page. An add passes through addOneMore, which hands over the quantity to ask for, then
 * addOne sends the request and reports it to analytics. After a success come the snackbar, a
 * refresh of the cart and the Monetate event, in that order. Store, vehicle and cart line are read
 * at the time of the press, so the hook doesn't render again when they change.
 */
import { trackEvent } from '@/analytics';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { LOADING_TAGS } from '@/core/constants';
import { getErrorText } from '@/core/http/serviceErrors';
import { useAppDispatch } from '@/core/store/hooks';
import { whileLoading } from '@/core/store/loading';
import { getState } from '@/core/store/storeAccess';
import { mapAvailability } from '@/features/fulfillment/state/availability';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import { openInTab } from '@/navigation/openInTab';
import { showAlert } from '@/platform/alert';
import { keepFocus } from '@/platform/screen-reader';
import { addToCart } from '../../api/addToCart';
import { getFulfillmentOptionID } from '../../state/addOnDelivery';
import { addOneMore } from '../../state/addOneMore';
import { type CartAddOnItem, MAX_LINE_QUANTITY } from '../../state/cartRecords';
import { getCartLine } from '../../state/cartSlice';
import { refreshCartThunk } from '../../state/cartThunks';
import { ProductRecommendationTypes } from '../../state/persistentCart';

const showError = (message: string) => showAlert('Error', message);

/**
 * Converts an add-on to the item shape that addToCart takes. The price becomes a string, so 7.5 is
 * sent as "7.5", and productID fills both `id` and `parentProductId`.
 */
const mapCartAddonsResponse = (item: CartAddOnItem) => ({
  name: item.productTitle,
  id: item.productID,
  price: String(item.productPrice),
  partNumber: '',
  imageUrl: item.productImage,
  skuNumber: item.skuID,
  parentProductId: item.productID,
  originalPartTypeId: item.originalPartTypeID,
  categoryId: '',
  fulfillmentOptions: item.fulfillmentOptions,
  brandName: item.brand,
  corePrice: '0',
  discountPrice: '0',
});

/**
 * Runs after addToCart has succeeded, so refused adds aren't counted. The event takes lists; each
 * holds one entry here, as a press adds a single product.
 */
function report(item: CartAddOnItem) {
  const { bopusQuantity, sthQuantity } = mapAvailability(item.fulfillmentOptions);
  trackEvent('Add_to_Cart_Cart', {
    productIdList: [item.skuID],
    productBrandList: [item.brand],
    bopusList: [bopusQuantity > 0],
    sthList: [sthQuantity > 0],
    customLinkName: 'Cart-quickadds:Add_to_cart',
    productprice: [item.productPrice],
    productRepositoryIdList: [item.productRepositoryID],
    originalPartTypeIdList: [item.originalPartTypeID],
    productRecommendationTypeList: [ProductRecommendationTypes.CART_QUICK_ADDS],
    scAdd: 'scAdd',
  });
}

/**
 * Tells the shopper about a failure itself and then returns false, so callers needn't show an
 * error or catch one from addToCart.
 */
async function addOne(item: CartAddOnItem, quantity: number): Promise<boolean> {
  const state = getState();
  // An existing line for this SKU affects two things below: the delivery method that is picked,
  // and whether the request counts as an update.
  const line = getCartLine(state, item.skuID);
  // Checked before the request, so nothing is sent above the limit. A quantity equal to
  // MAX_LINE_QUANTITY still passes.
  if (quantity > MAX_LINE_QUANTITY) {
    showError('Max quantity reached');
    return false;
  }
  try {
    await addToCart({
      item: mapCartAddonsResponse(item),
      quantity: String(quantity),
      vehicleId: getDefaultVehicle(state)?.catalogVehicleId,
      storeNumber: getStoreId(state),
      fulfillmentTypeId: getFulfillmentOptionID(item.fulfillmentOptions, line),
      productRecommendationType: ProductRecommendationTypes.CART_QUICK_ADDS,
      isUpdatingCartItem: !!line,
      fetchMiniCartData: false,
      trackMonetate: false,
    });
  } catch (error) {
    showError(getErrorText(error));
    return false;
  }
  report(item);
  return true;
}

export function useAddOns(addMonetateEvent: AddMonetateEvent, snackbarOffset: number) {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();
  const add = (item: CartAddOnItem) =>
    addOneMore(item.skuID, async (quantity) => {
      // Returning false tells addOneMore that the add failed, and skips the snackbar, the refresh
      // and the event.
      if (!(await addOne(item, quantity))) return false;
      showSnackbar({ text: 'Item added to cart', style: { marginBottom: snackbarOffset } });
      // Awaited, so the loading state set in onAdd lasts until the refresh is done, not just the
      // add.
      await dispatch(refreshCartThunk(true));
      addMonetateEvent('cart');
      return true;
    });
  return {
    onAdd: async (item: CartAddOnItem) => {
      // Has to be taken before loading starts, while the pressed button still has the focus to
      // return to.
      const restoreFocus = keepFocus();
      await whileLoading(LOADING_TAGS.CART_SCREEN, () => add(item));
      restoreFocus();
    },
    onOpenPDP: ({ productID: productId, skuID: skuNumber, productURL: seoUrl }: CartAddOnItem) =>
      openInTab('ProductDetails', { productId, skuNumber, seoUrl, cartTab: 'CartTab' }, 'ShopTab'),
  };
}
