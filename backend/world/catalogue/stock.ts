import { chance, chanceNumber } from '../chance';
import type { Product, Store } from '../types';

/** How many a store has on its shelf. About one in four has none. */
export const stockAt = ({ sku, price }: Product, storeNumber: string) => {
  const key = `${sku} at ${storeNumber}`;
  return chance(key) < 0.25 ? 0 : chanceNumber(`${key} pieces`, 1, price < 30 ? 24 : 6);
};

/** How many a store can hand out: none as long as it doesn't open. */
export const stockIn = (product: Product, { storeNumber, hours }: Store) =>
  hours.some(Boolean) ? stockAt(product, storeNumber) : 0;

/** How many can be sent to a customer's home. */
export const stockOnline = ({ sku }: Product) =>
  chance(`${sku} online`) < 0.08 ? 0 : chanceNumber(`${sku} online pieces`, 3, 400);

/** How many of those are so near that they arrive on the next day. */
export const stockNextDay = (product: Product) =>
  chance(`${product.sku} next day`) < 0.5 ? 0 : Math.min(stockOnline(product), 12);

/** The supplier sends some parts that are nowhere in stock, but only a store can order them. */
export const isOrderedByPhone = (product: Product) =>
  stockOnline(product) === 0 && chance(`${product.sku} by phone`) < 0.5;
