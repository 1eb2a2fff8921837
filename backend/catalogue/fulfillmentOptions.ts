import type { SkuFulfillmentOption } from '../../src/features/fulfillment/state/fulfillmentRecords';
import { isOrderedByPhone, sellableStock, stockNextDay, stockOnline } from '../world/catalogue/stock';
import { toLocalTime, toTimestamp, shortDay } from '../world/days';
import { deliveryTypes, type DeliveryType } from '../world/deliveryTypes';
import { hoursOn } from '../world/holidays';
import type { Product, Store } from '../world/types';
import { cutOffs, dispatchDay, deliveryDay } from './deliveryDay';
import { sisterStores } from './sisterStores';

/** Home delivery by truck. Cart lines have the type for home delivery instead. */
const freight = 104;
/** Pickup of a part that the customer has to order by phone. */
const callToOrder = 102;
/** The cart has one order for each group. */
const groups = { pickup: 108, delivery: 101 } as const;

const pickup = (product: Product, store?: Store): SkuFulfillmentOption => {
  const quantity = store ? sellableStock(product, store) : 0;
  const sisterStoreCount = store ? sisterStores(product, store).filter(({ hasIt }) => hasIt).length : 0;
  return {
    fulfillmentTypeId: deliveryTypes.pickup,
    groupTypeId: groups.pickup,
    available: quantity > 0,
    availableQty: quantity,
    sisterStoreAvailable: sisterStoreCount > 0,
    numberOfSisterStoreAvailable: sisterStoreCount,
    displayLabel: 'Free In-Store or Curbside Pick Up',
    availableLabel: quantity > 0 ? 'In Stock at' : 'Not available at',
  };
};

/**
 * The store's own drivers deliver, so the part must be in stock there and not need a truck, and the store must be
 * open.
 */
const sameDay = (product: Product, store: Store, now: Date): SkuFulfillmentOption => {
  const { day, time } = toLocalTime(now, store.timeZone);
  const quantity = sellableStock(product, store);
  const available =
    quantity > 0 && !product.shelf.partType.isFreight && !!hoursOn(store, day) && time < cutOffs.sameDay;
  return {
    fulfillmentTypeId: deliveryTypes.sameDay,
    groupTypeId: groups.delivery,
    available,
    availableQty: available ? quantity : 0,
    estimatedDeliveryDate: toTimestamp(day, '12:00', store.timeZone),
    fullfillmentCutOffDate: toTimestamp(day, cutOffs.sameDay, store.timeZone),
    displayLabel: 'Same Day Delivery',
  };
};

const nextDay = (product: Product, store: Store | undefined, now: Date): SkuFulfillmentOption => {
  const quantity = stockNextDay(product);
  return {
    fulfillmentTypeId: deliveryTypes.nextDay,
    groupTypeId: groups.delivery,
    available: quantity > 0,
    availableQty: quantity,
    estimatedDeliveryDate: toTimestamp(
      deliveryDay([product], deliveryTypes.nextDay, store, now),
      '12:00',
      store?.timeZone,
    ),
    fullfillmentCutOffDate: toTimestamp(dispatchDay(store, now), cutOffs.nextDay, store?.timeZone),
    displayLabel: 'Next Day Delivery',
  };
};

const home = (product: Product, store: Store | undefined, now: Date): SkuFulfillmentOption => {
  const quantity = stockOnline(product);
  return {
    fulfillmentTypeId: product.shelf.partType.isFreight ? freight : deliveryTypes.home,
    groupTypeId: groups.delivery,
    available: quantity > 0,
    availableQty: quantity,
    // The app shows this field as it is, so it is a text and not a date.
    estimatedDeliveryDate: `Est. Delivery: ${shortDay(deliveryDay([product], deliveryTypes.home, store, now))}`,
    displayLabel: 'Home Delivery',
  };
};

const byPhone: SkuFulfillmentOption = {
  fulfillmentTypeId: callToOrder,
  groupTypeId: groups.pickup,
  available: true,
  availableQty: 0,
  displayLabel: 'Call to order',
};

/** All ways to get a part, with the quantity for each. Every reply about stock or delivery uses this. */
export const fulfillmentOptions = (
  product: Product,
  store?: Store,
  now = new Date(),
): SkuFulfillmentOption[] => [
  pickup(product, store),
  ...(store ? [sameDay(product, store, now)] : []),
  nextDay(product, store, now),
  home(product, store, now),
  ...(store && isOrderedByPhone(product, store) ? [byPhone] : []),
];

/** The option for a delivery type. */
export const optionFor = (options: SkuFulfillmentOption[], type: DeliveryType) =>
  options.find(
    ({ fulfillmentTypeId }) =>
      fulfillmentTypeId === type || (fulfillmentTypeId === freight && type === deliveryTypes.home),
  );

/** How many pieces are available by this way of delivery. */
export const availableQuantity = (product: Product, store: Store | undefined, type: DeliveryType) =>
  optionFor(fulfillmentOptions(product, store), type)?.availableQty ?? 0;
