import { getAvailableQuantity, settleHomeDelivery } from '@/features/fulfillment/state/deliveryChoice';
import { toShownType } from '@/features/fulfillment/state/fulfillmentTypes';
import type { CartItem } from './cartRecords';

type Line = Pick<CartItem, 'fulfillmentOptions' | 'selectedMethod' | 'availableQuantity'>;

/** How so many of a line are to come. */
export const getFulfillmentTypeId = ({ selectedMethod, fulfillmentOptions }: Line, quantity: number) =>
  toShownType(
    settleHomeDelivery(fulfillmentOptions, selectedMethod ?? undefined, quantity)?.fulfillmentTypeId,
  );

/** The most that can be had of a line in the way it comes. */
export const getMaxQuantity = ({ selectedMethod, fulfillmentOptions, availableQuantity }: Line): number =>
  getAvailableQuantity(fulfillmentOptions, selectedMethod ?? undefined) ?? availableQuantity;
