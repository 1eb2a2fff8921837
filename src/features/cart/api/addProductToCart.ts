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

/** What can be put into the cart: the record of a tile, of a product page or of a recommendation. */
export type CartProduct = AddedItem &
  ReportedProduct &
  Partial<Pick<Product, 'id' | 'seoUrl' | 'strikethroughPrice'>> & { name: string; skuNumber: string };

export interface ProductAddition {
  item: CartProduct;
  /** Without one, nothing happens. */
  fulfillmentTypeId?: number;
  /** How many the cart is to hold then. */
  quantity: string;
  /** The part is in the cart already. */
  isUpdatingCartItem: boolean;
  vehicleInfo?: Pick<GarageVehicle, 'catalogVehicleId'> | null;
  storeId: string;
  /** The end of "Add_to_Cart_…". Without it that event isn't sent. */
  analyticsScreenName?: string;
  analyticsExtraData?: Partial<AddToCart>;
  handleHapticFeedback?: boolean;
  addMonetateEvent?: AddMonetateEvent;
  /** What is shown of the part is no longer true. */
  onRefused?: () => void;
}

/** For additions alone: a smaller number, or another way of delivery, sells nothing. */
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

/** Adds a part or changes its line, and tells the customer when that has failed. Resolves to whether it has worked. */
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
    // Whoever has signed out since doesn't want to hear of it.
    if (customer.hasChanged()) return false;
    const message = getErrorText(error);
    setAnalyticsError(message);
    showAlert('Error', message);
    if (isRejection((error as Error).cause)) addition.onRefused?.();
    return false;
  }
  if (Number(addition.quantity) > countBefore) report(addition, wasEmpty);
  return true;
}
