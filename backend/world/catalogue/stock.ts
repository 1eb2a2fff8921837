import { chance, chanceNumber } from '../chance';
import type { Product, Store } from '../types';

/** How many a store has on its shelf. About one in four has none, and none has what is yet to be made. */
export const stockAt = ({ sku, price, shelf }: Product, storeNumber: string) => {
  const key = `${sku} at ${storeNumber}`;
  return shelf.partType.isMadeToOrder || chance(key) < 0.25
    ? 0
    : chanceNumber(`${key} pieces`, 1, price < 30 ? 24 : 6);
};

const hasHours = ({ hours }: Store) => hours.some(Boolean);

/** How many a store can hand out: none as long as it doesn't open. */
export const stockIn = (product: Product, store: Store) =>
  hasHours(store) ? stockAt(product, store.storeNumber) : 0;

/** How many can be sent to a customer's home. */
export const stockOnline = ({ sku }: Product) =>
  chance(`${sku} online`) < 0.08 ? 0 : chanceNumber(`${sku} online pieces`, 3, 400);

/** How many of those are so near that they arrive on the next day. A truck takes longer. */
export const stockNextDay = (product: Product) => {
  const { isFreight, isMadeToOrder } = product.shelf.partType;
  const isFar = isFreight || isMadeToOrder || chance(`${product.sku} next day`) < 0.5;
  return isFar ? 0 : Math.min(stockOnline(product), 12);
};

/** The supplier sends some parts that neither the shop nor the store has, but only a store can order them: an open one. */
export const isOrderedByPhone = (product: Product, store?: Store) =>
  stockOnline(product) === 0 &&
  !(store && (!hasHours(store) || stockIn(product, store) > 0)) &&
  chance(`${product.sku} by phone`) < 0.5;
