import { seededRandom, seededNumber } from '../seededRandom';
import type { Product, Store } from '../types';

/**
 * How many pieces a store has. In about a quarter of the cases it has none. Parts that are made to order are never in
 * stock.
 */
export const stockAt = ({ sku, price, shelf }: Product, storeNumber: string) => {
  const key = `${sku} at ${storeNumber}`;
  return shelf.partType.isMadeToOrder || seededRandom(key) < 0.25
    ? 0
    : seededNumber(`${key} pieces`, 1, price < 30 ? 24 : 6);
};

const hasHours = ({ hours }: Store) => hours.some(Boolean);

/** How many pieces a store can sell. A store that isn't open yet sells none. */
export const sellableStock = (product: Product, store: Store) =>
  hasHours(store) ? stockAt(product, store.storeNumber) : 0;

/** How many pieces can be delivered to customers. */
export const stockOnline = ({ sku }: Product) =>
  seededRandom(`${sku} online`) < 0.08 ? 0 : seededNumber(`${sku} online pieces`, 3, 400);

/** How many of these can arrive on the next day. Freight takes longer. */
export const stockNextDay = (product: Product) => {
  const { isFreight, isMadeToOrder } = product.shelf.partType;
  const isFar = isFreight || isMadeToOrder || seededRandom(`${product.sku} next day`) < 0.5;
  return isFar ? 0 : Math.min(stockOnline(product), 12);
};

/**
 * Some parts are out of stock everywhere, but an open store can order them from the supplier. The customer has to
 * call it.
 */
export const isOrderedByPhone = (product: Product, store?: Store) =>
  stockOnline(product) === 0 &&
  !(store && (!hasHours(store) || sellableStock(product, store) > 0)) &&
  seededRandom(`${product.sku} by phone`) < 0.5;
