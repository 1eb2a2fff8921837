import { getErrorMessage, serializeError } from '@/analytics/reporting/errorText';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import { getSkuPricesUrl } from '@/features/catalogue/api/skuDetails';
import { mapAvailability } from '@/features/fulfillment/state/availability';
import { getShelfProductRatings } from '@/features/reviews/api/reviewsApi';
import type { CartAddOnItem } from '../state/cartRecords';
import { mapAdditionalListResponse } from './addOnMapper';
import type { SkuAvailabilityReply, SkuPriceReply } from './wire';

/** SKU numbers of small items that go with any order. */
export const MAIN_CART_ADDONS = '8130,332603,595022,369511';
/** Offered when too few of the others are in stock. */
export const EXTRA_CART_ADDONS =
  '629652,10241,401968,523845,1943,1150940,268984,629135,805241,115587,209578,595023,805254,530071,' +
  '268983,315522,1172249,813454,485448,1089075,344860,90068,379668,268982,158312,158311,630947';

const MAX_SHOWN = 4;

/** `skuIds` are separated by commas. */
export async function fetchMappedItems(skuIds: string): Promise<CartAddOnItem[]> {
  const [availabilities, prices, ratings] = await Promise.all([
    getRequest<SkuAvailabilityReply[]>(URLBuilderRA.getCartItemAvailability(skuIds)),
    getRequest<SkuPriceReply[]>(getSkuPricesUrl(skuIds)),
    getShelfProductRatings(skuIds.split(',')),
  ]);
  return mapAdditionalListResponse(availabilities, prices, ratings);
}

/** An item without a price would look free. */
function isAvailable({ productPrice, fulfillmentOptions }: CartAddOnItem) {
  const { nddQuantity, sthQuantity, bopusQuantity } = mapAvailability(fulfillmentOptions);
  return productPrice > 0 && (nddQuantity > 0 || sthQuantity > 0 || bopusQuantity > 0);
}

export const getItemsThatAreNDDOrSTHAvailable = (items: readonly CartAddOnItem[]) => ({
  availableItems: items.filter(isAvailable),
  notAvailableItems: items.filter((item) => !isAvailable(item)),
});

/** Up to four add-ons, or null when they can't be loaded. */
export async function getCartAddOns(): Promise<CartAddOnItem[] | null> {
  try {
    const main = getItemsThatAreNDDOrSTHAvailable(await fetchMappedItems(MAIN_CART_ADDONS)).availableItems;
    if (main.length >= MAX_SHOWN) return main.slice(0, MAX_SHOWN);
    const extraAddOns = await fetchMappedItems(EXTRA_CART_ADDONS);
    return getItemsThatAreNDDOrSTHAvailable([...main, ...extraAddOns]).availableItems.slice(0, MAX_SHOWN);
  } catch (error) {
    notifyAboutError(`Error getting additional items: ${getErrorMessage(error)}`, {
      error: serializeError(error),
    });
    return null;
  }
}
