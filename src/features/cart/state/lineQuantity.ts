import { getAvailableQuantity, resolveHomeDelivery } from '@/features/fulfillment/state/deliveryChoice';
import { FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import { normalizeType } from '@/features/fulfillment/state/fulfillmentTypes';
import type { CartItem } from './cartRecords';

type Line = Pick<CartItem, 'fulfillmentOptions' | 'selectedMethod' | 'availableQuantity'>;

/** How so many of a line are to come. */
export function getFulfillmentTypeId(line: Line & Pick<CartItem, 'quantity'>, quantity: number) {
  const chosen = line.selectedMethod ?? undefined;
  const settle = (count: number) => resolveHomeDelivery(line.fulfillmentOptions, chosen, count);
  // Next day had enough before, too: then the customer wants the cheaper delivery, and has said so at checkout.
  const isWanted =
    chosen?.fulfillmentState === FulfillmentState.SthInStock && settle(line.quantity) !== chosen;
  return normalizeType((isWanted ? chosen : settle(quantity))?.fulfillmentTypeId);
}

/** The most that can be had of a line in the way it comes. */
export const getMaxQuantity = ({ selectedMethod, fulfillmentOptions, availableQuantity }: Line): number =>
  getAvailableQuantity(fulfillmentOptions, selectedMethod ?? undefined) ?? availableQuantity;
