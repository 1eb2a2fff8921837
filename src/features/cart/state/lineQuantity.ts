import { getAvailableQuantity, resolveHomeDelivery } from '@/features/fulfillment/state/deliveryChoice';
import { FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import { normalizeType } from '@/features/fulfillment/state/fulfillmentTypes';
import type { CartItem } from './cartRecords';

type Line = Pick<CartItem, 'fulfillmentOptions' | 'selectedMethod' | 'availableQuantity'>;

/** The delivery method to send with a new quantity. */
export function getFulfillmentTypeId(line: Line & Pick<CartItem, 'quantity'>, quantity: number) {
  const chosen = line.selectedMethod ?? undefined;
  const getOptionFor = (count: number) => resolveHomeDelivery(line.fulfillmentOptions, chosen, count);
  // If next day had enough before as well, the customer has chosen the cheaper home delivery at checkout. It stays.
  const isWanted =
    chosen?.fulfillmentState === FulfillmentState.SthInStock && getOptionFor(line.quantity) !== chosen;
  return normalizeType((isWanted ? chosen : getOptionFor(quantity))?.fulfillmentTypeId);
}

/** The stock for the delivery method of a line. */
export const getMaxQuantity = ({ selectedMethod, fulfillmentOptions, availableQuantity }: Line): number =>
  getAvailableQuantity(fulfillmentOptions, selectedMethod ?? undefined) ?? availableQuantity;
