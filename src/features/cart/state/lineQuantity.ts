import {
  FulfillmentMethod,
  type SkuFulfillmentOption,
} from '@/features/fulfillment/state/fulfillmentRecords';
import { toShownType } from '@/features/fulfillment/state/fulfillmentTypes';
import { settleHomeDelivery } from '@/features/fulfillment/state/nextDay';
import { type CartItem, MOST_OF_ONE } from './cartRecords';

const { NEXTDAY, ONLINEORDER } = FulfillmentMethod;

type Line = Pick<CartItem, 'fulfillmentOptions' | 'selectedMethod' | 'availableQuantity'>;

const findOption = (options: readonly SkuFulfillmentOption[], typeId: FulfillmentMethod) =>
  options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === typeId);

/** How so many are to come: what next day has too few of comes in the usual way, and what it has enough of, next day. */
export const getFulfillmentTypeId = ({ selectedMethod, fulfillmentOptions }: Line, quantity: number) =>
  toShownType(
    settleHomeDelivery(fulfillmentOptions, selectedMethod ?? undefined, quantity)?.fulfillmentTypeId,
  );

/** The most that can be had of a line in the way it comes. What is sent for next day may also come in the usual way. */
export function getMaxQuantity({ selectedMethod, fulfillmentOptions, availableQuantity }: Line): number {
  const typeId = selectedMethod?.fulfillmentTypeId;
  const most = selectedMethod?.availableQty ?? availableQuantity;
  if (typeId !== ONLINEORDER && typeId !== NEXTDAY) return most;
  return Math.max(most, findOption(fulfillmentOptions, ONLINEORDER)?.availableQty ?? MOST_OF_ONE);
}
