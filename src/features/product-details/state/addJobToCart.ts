import type { RefObject } from 'react';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { CustomerError } from '@/core/http/serviceErrors';
import { getState } from '@/core/store/storeAccess';
import { type AddedLine, addItemsToCart } from '@/features/cart/api/addItemsToCart';
import { ensureCartIsLoaded } from '@/features/cart/api/getCartItems';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { ProductRecommendationTypes } from '@/features/cart/state/persistentCart';
import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { CompleteTheJobItem } from '../api/completeTheJob';
import { completeTheJobAnalytics } from './completeTheJobAnalytics';

/** The quickest delivery method. Pickup only if the part can't be delivered. */
function getFulfillmentOptionID({ availabilityInfo: stock }: CompleteTheJobItem) {
  if (stock.nddQuantity > 0) return FulfillmentMethod.NEXTDAY;
  if (stock.sddQuantity > 0) return FulfillmentMethod.SAMEDAY;
  const isInStoreOnly = stock.sthQuantity <= 0 && stock.bopusQuantity > 0;
  return isInStoreOnly ? FulfillmentMethod.STOREORDER : FulfillmentMethod.ONLINEORDER;
}

export interface Job {
  /** The first one is the product of the page. */
  completeTheJobItems: readonly CompleteTheJobItem[];
  /** The delivery method of that product. */
  selectedFulfillmentRef: RefObject<SkuFulfillmentOption | undefined>;
  addMonetateEvent: AddMonetateEvent;
}

/**
 * Adds the chosen parts of a job to the cart: all or none. Resolves to false, after an alert, if the cart can't be
 * read. For all other failures it rejects, and the caller must show the error.
 */
export async function addJobToCart(
  { completeTheJobItems, selectedFulfillmentRef, addMonetateEvent }: Job,
  chosen: readonly CompleteTheJobItem[],
): Promise<boolean> {
  if (!(await ensureCartIsLoaded())) return false;
  const storeNumber = getStoreId(getState());
  const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
  // Parts that are already in the cart stay unchanged.
  const newParts = chosen.filter(({ skuId }) => !getCartLine(getState(), skuId));
  if (newParts.length === 0) return true;
  const lines = newParts.map((item): AddedLine => ({
    fulfillmentTypeId:
      (item === completeTheJobItems[0] && selectedFulfillmentRef.current?.fulfillmentTypeId) ||
      getFulfillmentOptionID(item),
    productId: item.productId ?? '',
    quantity: 1,
    skuId: item.skuId,
    storeNumber,
    vehicleId,
    originalPartTypeId: item.originalPartTypeId,
  }));
  const errorMessage = await addItemsToCart(lines, ProductRecommendationTypes.PDP_AFFINITY_ITEM);
  if (errorMessage) throw new CustomerError(errorMessage);
  completeTheJobAnalytics({ completeTheJobItems, selectedCompleteTheJobItems: lines });
  addMonetateEvent('cart');
  return true;
}
