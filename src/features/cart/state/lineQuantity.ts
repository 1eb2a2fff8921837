import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import { isNewSTHFulfillments } from '@/features/fulfillment/state/fulfillmentTypes';
import { type CartItem, MOST_OF_ONE } from './cartRecords';

const { NEXTDAY, ONLINEORDER } = FulfillmentMethod;

type Line = Pick<CartItem, 'fulfillmentOptions' | 'selectedMethod' | 'availableQuantity'>;

const findOption = (options: readonly SkuFulfillmentOption[], typeId: FulfillmentMethod) =>
  options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === typeId);

/** How so many are to come: what next day has too few of comes in the usual way, and what it has enough of, next day. */
export function getFulfillmentTypeId(
  { selectedMethod, fulfillmentOptions }: Line,
  quantity: number,
): FulfillmentMethod | undefined {
  const { fulfillmentTypeId: typeId, availableQty = 0 } = selectedMethod ?? {};
  if (typeId === NEXTDAY && quantity > availableQty)
    return findOption(fulfillmentOptions, ONLINEORDER) ? ONLINEORDER : NEXTDAY;
  if (typeId === ONLINEORDER && quantity <= (findOption(fulfillmentOptions, NEXTDAY)?.availableQty ?? 0))
    return NEXTDAY;
  return isNewSTHFulfillments({ fulfillmentType: typeId }) ? ONLINEORDER : typeId;
}

/** The most that can be had of a line in the way it comes. What is sent for next day may also come in the usual way. */
export function getMaxQuantity({ selectedMethod, fulfillmentOptions, availableQuantity }: Line): number {
  const typeId = selectedMethod?.fulfillmentTypeId;
  const most = selectedMethod?.availableQty ?? availableQuantity;
  if (typeId !== ONLINEORDER && typeId !== NEXTDAY) return most;
  return Math.max(most, findOption(fulfillmentOptions, ONLINEORDER)?.availableQty ?? MOST_OF_ONE);
}
