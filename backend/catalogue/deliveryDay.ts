import { addDays, clockAt } from '../world/days';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import type { Store } from '../world/types';

/** Until then an order still leaves on the same day, by the store's clock. */
export const cutOffs = { sameDay: '17:00', nextDay: '20:00' };

/** The day on which an order of now leaves the warehouse. */
export const dayOfDispatch = (store: Store | undefined, now: Date) => {
  const { day, time } = clockAt(now, store?.timeZone);
  return time < cutOffs.nextDay ? day : addDays(day, 1);
};

/** When an order of now arrives, or can be picked up. */
export const deliveryDay = (type: DeliveryType, store: Store | undefined, now = new Date()) => {
  if (type === deliveryTypes.nextDay) return addDays(dayOfDispatch(store, now), 1);
  if (type === deliveryTypes.home) return addDays(dayOfDispatch(store, now), 3);
  return clockAt(now, store?.timeZone).day;
};
