import { daysFromToday, readDay } from '@/core/days';
import { FulfillmentMethod, type SkuFulfillmentOption } from './fulfillmentRecords';
import { getDeliveryLabel, normalizeType } from './fulfillmentTypes';

const { NEXTDAY, ONLINEORDER } = FulfillmentMethod;

/** What is ordered in the evening leaves a day later, and so comes a day later. */
const comesAfterTomorrow = ({ estimatedDeliveryDate }: SkuFulfillmentOption) =>
  daysFromToday(readDay(estimatedDeliveryDate) ?? '') > 1;

/**
 * What is to be said of so many: that there are no more, or that fewer would come sooner. What lies between two pairs of
 * asterisks is shown bold.
 */
export function getQuantityWarning(
  quantity: number,
  { fulfillmentTypeId: typeId, availableQty = 0 }: SkuFulfillmentOption,
  options: readonly SkuFulfillmentOption[] = [],
): string | undefined {
  if (quantity >= availableQty) {
    const way = getDeliveryLabel(typeId);
    return way ? `Max quantity reached for **${way}**.` : 'Max quantity reached.';
  }
  const nextDay = options.find(({ fulfillmentTypeId }) => fulfillmentTypeId === NEXTDAY);
  if (normalizeType(typeId) !== ONLINEORDER || !nextDay?.availableQty || quantity <= nextDay.availableQty)
    return undefined;
  const advice = comesAfterTomorrow(nextDay) ? '' : '\nReduce quantity to get your items tomorrow.';
  return `Max quantity exceeded for **Next Day Delivery**.${advice}`;
}
