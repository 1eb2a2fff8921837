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

/** The quickest way to have a part sent, and pickup only for what nobody sends. */
function getFulfillmentOptionID({ availabilityInfo: left }: CompleteTheJobItem) {
  if (left.nddQuantity > 0) return FulfillmentMethod.NEXTDAY;
  if (left.sddQuantity > 0) return FulfillmentMethod.SAMEDAY;
  const isInStoreOnly = left.sthQuantity <= 0 && left.bopusQuantity > 0;
  return isInStoreOnly ? FulfillmentMethod.STOREORDER : FulfillmentMethod.ONLINEORDER;
}

export interface Job {
  /** Beginning with the page's own product. */
  completeTheJobItems: readonly CompleteTheJobItem[];
  /** How that one is to come. */
  selectedFulfillmentRef: RefObject<SkuFulfillmentOption | undefined>;
  addMonetateEvent: AddMonetateEvent;
}

/**
 * Puts the chosen parts of a job into the cart, all or none. Resolves to whether the cart holds them: the customer was told
 * of a cart that can't be read, but not yet of what is thrown.
 */
export async function addJobToCart(
  { completeTheJobItems, selectedFulfillmentRef, addMonetateEvent }: Job,
  chosen: readonly CompleteTheJobItem[],
): Promise<boolean> {
  if (!(await ensureCartIsLoaded())) return false;
  const storeNumber = getStoreId(getState());
  const vehicleId = getDefaultVehicle(getState())?.catalogVehicleId;
  // What the cart turns out to hold stays as it is there.
  const added = chosen.filter(({ skuId }) => !getCartLine(getState(), skuId));
  if (added.length === 0) return true;
  const lines = added.map((item): AddedLine => ({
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
