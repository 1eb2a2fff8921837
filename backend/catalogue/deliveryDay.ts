import { findProduct } from '../world/catalogue/products';
import { addDays, toLocalTime } from '../world/days';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import type { Store } from '../world/types';

/** Orders placed before these times leave on the same day. The times are those of the store's time zone. */
export const cutOffs = { sameDay: '17:00', nextDay: '20:00' };

/** The day on which an order that is placed now leaves the warehouse. */
export const dispatchDay = (store: Store | undefined, now: Date) => {
  const { day, time } = toLocalTime(now, store?.timeZone);
  return time < cutOffs.nextDay ? day : addDays(day, 1);
};

const daysToMake = 14;

/**
 * The day on which parts that are ordered now arrive or can be picked up. A part that is made to order delays all of
 * them.
 */
export const deliveryDay = (
  parts: { sku: string }[],
  type: DeliveryType,
  store: Store | undefined,
  now = new Date(),
) => {
  const isMade = parts.some(({ sku }) => findProduct(sku)?.shelf.partType.isMadeToOrder);
  if (type === deliveryTypes.nextDay) return addDays(dispatchDay(store, now), 1);
  if (type === deliveryTypes.home) return addDays(dispatchDay(store, now), 3 + (isMade ? daysToMake : 0));
  return toLocalTime(now, store?.timeZone).day;
};
