import { daysFromToday, parseDay } from '@/core/days';
import { FulfillmentMethod, type SkuFulfillmentOption } from './fulfillmentRecords';
import { getDeliveryLabel, normalizeType } from './fulfillmentTypes';

const { NEXTDAY, ONLINEORDER } = FulfillmentMethod;

/** Orders in the evening are shipped on the next day, and arrive a day later. */
const arrivesAfterTomorrow = ({ estimatedDeliveryDate }: SkuFulfillmentOption) =>
  daysFromToday(parseDay(estimatedDeliveryDate) ?? '') > 1;

/**
 * The warning for a quantity: there are no more, or fewer would arrive sooner. Text between two pairs of asterisks is
 * bold.
 */
export function getQuantityWarning(
  quantity: number,
  { fulfillmentTypeId: typeId, availableQty = 0 }: SkuFulfillmentOption,
  options: readonly SkuFulfillmentOption[] = [],
): string | undefined {
  if (quantity >= availableQty) {
    const method = getDeliveryLabel(typeId);
    return method ? `Max quantity reached for **${method}**.` : 'Max quantity reached.';
  }
  const nextDay = options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === NEXTDAY);
  if (normalizeType(typeId) !== ONLINEORDER || !nextDay?.availableQty || quantity <= nextDay.availableQty)
    return undefined;
  const advice = arrivesAfterTomorrow(nextDay) ? '' : '\nReduce quantity to get your items tomorrow.';
  return `Max quantity exceeded for **Next Day Delivery**.${advice}`;
}
