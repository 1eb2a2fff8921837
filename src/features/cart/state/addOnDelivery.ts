import { mapAvailability, mapAvailabilityToRecord } from '@/features/fulfillment/state/availability';
import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartSkuEntry } from './cartRecords';

type Options = readonly SkuFulfillmentOption[];
type Line = Pick<CartSkuEntry, 'count' | 'fulfillmentTypeId'>;
const { STOREORDER, NEXTDAY, SAMEDAY, ONLINEORDER } = FulfillmentMethod;

/** The order in which methods are tried. Home delivery comes last, because it is the slowest. */
const order = [...Object.values(FulfillmentMethod).filter((typeId) => typeId !== ONLINEORDER), ONLINEORDER];

/** One more is delivered like those in the cart, as long as there is enough stock. */
function getFulfillmentOptionIdForUpdate(
  options: Options,
  { count, fulfillmentTypeId: currentTypeId }: Line,
): number {
  const stock = mapAvailabilityToRecord(options);
  const hasEnough = (typeId: number) => (stock[typeId] ?? 0) > count;
  if (hasEnough(currentTypeId)) return currentTypeId;
  const isQuick = (stock[SAMEDAY] ?? 0) > 0 || (stock[NEXTDAY] ?? 0) > 0;
  return order.find((typeId) => hasEnough(typeId) && !(typeId === ONLINEORDER && isQuick)) ?? currentTypeId;
}

/** The delivery method for one more of an add-on. */
export function getFulfillmentOptionID(options: Options, line?: Line): number {
  if (line?.fulfillmentTypeId) return getFulfillmentOptionIdForUpdate(options, line);
  const { bopusQuantity, nddQuantity, sddQuantity, sthQuantity } = mapAvailability(options);
  if (bopusQuantity > 0) return STOREORDER;
  if (nddQuantity > 0) return NEXTDAY;
  if (sddQuantity > 0) return SAMEDAY;
  return sthQuantity > 0 ? ONLINEORDER : STOREORDER;
}
