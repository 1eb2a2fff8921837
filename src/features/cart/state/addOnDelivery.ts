import { mapAvailability, mapAvailabilityToRecord } from '@/features/fulfillment/state/availability';
import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartSkuEntry } from './cartRecords';

type Options = readonly SkuFulfillmentOption[];
type Line = Pick<CartSkuEntry, 'count' | 'fulfillmentTypeId'>;
const { STOREORDER, NEXTDAY, SAMEDAY, ONLINEORDER } = FulfillmentMethod;

/** The slowest way comes last. */
const order = [...Object.values(FulfillmentMethod).filter((typeId) => typeId !== ONLINEORDER), ONLINEORDER];

/** One more comes as those in the cart do, as long as there are enough. */
function getFulfillmentOptionIdForUpdate(options: Options, { count, fulfillmentTypeId: own }: Line): number {
  const left = mapAvailabilityToRecord(options);
  const hasMore = (typeId: number) => (left[typeId] ?? 0) > count;
  if (hasMore(own)) return own;
  const isQuick = (left[SAMEDAY] ?? 0) > 0 || (left[NEXTDAY] ?? 0) > 0;
  return order.find((typeId) => hasMore(typeId) && !(typeId === ONLINEORDER && isQuick)) ?? own;
}

/** How the next one of an offered thing is to come. */
export function getFulfillmentOptionID(options: Options, line?: Line): number {
  if (line?.fulfillmentTypeId) return getFulfillmentOptionIdForUpdate(options, line);
  const { bopusQuantity, nddQuantity, sddQuantity, sthQuantity } = mapAvailability(options);
  if (bopusQuantity > 0) return STOREORDER;
  if (nddQuantity > 0) return NEXTDAY;
  if (sddQuantity > 0) return SAMEDAY;
  return sthQuantity > 0 ? ONLINEORDER : STOREORDER;
}
