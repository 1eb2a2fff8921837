import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import type { AddToCart } from '@/analytics/events/productEvents';
import { createProductListAnalyticsData, type ReportedProduct } from '@/analytics/payloads/productListData';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { setAnalyticsError } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';
import { guardCustomer } from '@/core/session/guardCustomer';
import { getState } from '@/core/store/storeAccess';
import type { Product } from '@/features/catalogue/state/productRecords';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { showAlert } from '@/platform/alert';
import { getCartLine } from '../state/cartSlice';
import { ProductRecommendationTypes } from '../state/persistentCart';
import { type AddedItem, addToCart } from './addToCart';

/** A part that can be added to the cart, from a tile, a product page or a recommendation. */
export type CartProduct = AddedItem &
  ReportedProduct &
  Partial<Pick<Product, 'id' | 'seoUrl' | 'strikethroughPrice'>> & { name: string; skuNumber: string };

export interface ProductAddition {
  item: CartProduct;
  /** Without it, nothing is sent. */
  fulfillmentTypeId?: number;
  /** The new total in the cart, not the number to add. */
  quantity: string;
  /** The part is already in the cart. */
  isUpdatingCartItem: boolean;
  vehicleInfo?: Pick<GarageVehicle, 'catalogVehicleId'> | null;
  storeId: string;
  /** The end of the event name "Add_to_Cart_…". Without it, the event isn't sent. */
  analyticsScreenName?: string;
  analyticsExtraData?: Partial<AddToCart>;
  handleHapticFeedback?: boolean;
  addMonetateEvent?: AddMonetateEvent;
  /** Called when the back end rejects the change: the price or stock on the screen may be out of date. */
  onRejected?: () => void;
}

/** Only for additions. A lower quantity or another delivery method isn't a sale. */
function report({ item, fulfillmentTypeId, quantity, ...addition }: ProductAddition, wasEmpty: boolean) {
  const { analyticsScreenName, analyticsExtraData } = addition;
  if (analyticsScreenName)
    trackEvent(`Add_to_Cart_${analyticsScreenName}`, {
      ...createProductListAnalyticsData([item], fulfillmentTypeId),
      ...analyticsExtraData,
      scAdd: 'scAdd',
      ...(wasEmpty && { scOpen: 'scOpen' }),
    });
  void logAppsFlyerEvent('af_add_to_cart', {
    af_price: item.price,
    af_content: item.skuNumber,
    af_content_id: item.id ?? '',
    af_content_type: item.categoryId,
    af_quantity: quantity,
  });
}

/** Adds a part or changes its line, and shows an alert when that fails. Resolves to whether it worked. */
export async function addProductToCart(addition: ProductAddition): Promise<boolean | undefined> {
  const { fulfillmentTypeId, vehicleInfo, storeId } = addition;
  if (!fulfillmentTypeId) return undefined;
  const wasEmpty = !getState().cart.cartCount;
  const countBefore = getCartLine(getState(), addition.item.skuNumber)?.count ?? 0;
  const customer = guardCustomer();
  try {
    await addToCart({
      item: addition.item,
      quantity: addition.quantity,
      vehicleId: vehicleInfo?.catalogVehicleId,
      storeNumber: storeId,
      fulfillmentTypeId,
      productRecommendationType: ProductRecommendationTypes.KESTROVA,
      isUpdatingCartItem: addition.isUpdatingCartItem,
      handleHapticFeedback: addition.handleHapticFeedback,
      addMonetateEvent: addition.addMonetateEvent,
    });
  } catch (error) {
    // The next customer must not see this customer's error.
    if (customer.hasChanged()) return false;
    const message = getErrorText(error);
    setAnalyticsError(message);
    showAlert('Error', message);
    if (isRejection((error as Error).cause)) addition.onRejected?.();
    return false;
  }
  if (Number(addition.quantity) > countBefore) report(addition, wasEmpty);
  return true;
}
