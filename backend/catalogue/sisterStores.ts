import { sellableStock } from '../world/catalogue/stock';
import { storesNear } from '../world/stores';
import type { Product, Store } from '../world/types';

/** The other stores nearby, the nearest first, and whether they have the part. */
export const sisterStores = (product: Product, store: Store, range?: number) =>
  storesNear(store, range)
    .filter((near) => near.store !== store && !near.store.isClosed)
    .map((near) => ({ ...near, hasIt: sellableStock(product, near.store) > 0 }));
