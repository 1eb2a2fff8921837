import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { SOMETHING_WENT_WRONG } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest, patchRequest, postRequest } from '@/core/http/requests';
import { CustomerError, getErrorText, handleServiceError } from '@/core/http/serviceErrors';
import { dispatch, getState } from '@/core/store/storeAccess';
import type { Product } from '@/features/catalogue/state/productRecords';
import { playSuccessHaptic } from '@/platform/haptics';
import { updateCartObject } from '../state/cartSlice';
import { addItemToPersistentCart, type ProductRecommendationType } from '../state/persistentCart';
import { readCart } from './cartRequests';
import { getCartItems } from './getCartItems';
import { sendLines } from './sendLines';
import { trackFailureToAddToCart } from './trackFailureToAddToCart';

/** The fields that an add reads. Every kind of product record has them. */
export type AddedItem = Partial<
  Pick<
    Product,
    | 'skuNumber'
    | 'parentProductId'
    | 'price'
    | 'corePrice'
    | 'brandName'
    | 'discountPrice'
    | 'originalPartTypeId'
    | 'partNumber'
    | 'categoryId'
    | 'fulfillmentOptions'
  >
>;

interface Addition {
  item: AddedItem;
  /** The new total in the cart, not the number to add. */
  quantity: string;
  vehicleId?: string;
  storeNumber?: string;
  fulfillmentTypeId: number;
  productRecommendationType: ProductRecommendationType;
  /** The part is already in the cart. */
  isUpdatingCartItem?: boolean;
  fetchMiniCartData?: boolean;
  trackMonetate?: boolean;
  handleHapticFeedback?: boolean;
  addMonetateEvent?: AddMonetateEvent;
}

const countItems = () => Object.values(getState().cart.cart).reduce((sum, { count }) => sum + count, 0);

/** Describes the part for the store until the cart is read again. */
function describePart({ item, fulfillmentTypeId }: Addition) {
  const option = item.fulfillmentOptions?.find((method) => method.fulfillmentTypeId === fulfillmentTypeId);
  return {
    price: Number(item.price) || 0,
    corePrice: item.corePrice,
    brand: item.brandName ?? '',
    discountPrice: item.discountPrice,
    originalPartTypeId: item.originalPartTypeId,
    repositoryPartTypeId: item.parentProductId ?? '',
    partNumber: item.partNumber ?? '',
    availableQuantity: option?.availableQty ?? 0,
  };
}

/**
 * Reads how many items the cart has. If the store's count differs, another device has changed the cart, and the whole
 * cart is read. Errors are only reported, because the add itself has succeeded.
 */
async function refreshCartCount() {
  try {
    const { itemCount = 0 } = await readCart(() =>
      getRequest<{ itemCount?: number }>(URLBuilderNew.getCartInfo()),
    );
    if (itemCount === countItems()) dispatch(updateCartObject({ cartCount: itemCount }));
    else await getCartItems();
  } catch (error) {
    notifyAboutError(error);
    await getCartItems();
  }
}

/** Adds a part to the cart or changes its line. Rejects with a `CustomerError`, whose message can be shown. */
export async function addToCart(addition: Addition): Promise<void> {
  const { item, quantity, fulfillmentTypeId, storeNumber = '', vehicleId } = addition;
  const { fetchMiniCartData = true, trackMonetate = true, handleHapticFeedback = true } = addition;
  const { skuNumber = '', parentProductId = '' } = item;
  const send = addition.isUpdatingCartItem ? patchRequest : postRequest;
  const body = {
    fulfillmentTypeId,
    productId: parentProductId,
    quantity,
    skuId: skuNumber,
    storeNumber,
    vehicleId: vehicleId || '0',
  };
  try {
    await sendLines([{ ...body, part: describePart(addition) }], () =>
      send(URLBuilderRA.postItemToCartUrl(), body),
    );
  } catch (error) {
    const { errorMessage, errorCode } = handleServiceError(error);
    const { message = '' } = (error ?? {}) as { message?: string };
    notifyAboutError(`error in addToCart: ${message}`, {
      skuNumber,
      parentProductId,
      quantity,
      vehicleId,
      storeNumber,
      categoryId: item.categoryId,
      orderType: fulfillmentTypeId,
    });
    trackFailureToAddToCart({ errorMessage: errorMessage || message, errorCode });
    throw new CustomerError(getErrorText(error, SOMETHING_WENT_WRONG), { cause: error });
  }
  if (fetchMiniCartData) void refreshCartCount();
  void addItemToPersistentCart(skuNumber, addition.productRecommendationType);
  if (trackMonetate && skuNumber && item.price) addition.addMonetateEvent?.('cart');
  if (handleHapticFeedback) playSuccessHaptic();
}
