import { allProducts } from './catalogue/products';
import { createCustomers } from './customers';

import { stores } from './stores';
import type { World } from './types';
import { vehicles } from './vehicles/vehicles';

/** A fresh world. Only the customers change, so only they are made anew; their past ends at `now`. */
export const createWorld = (now: Date): World => ({
  stores,
  vehicles,
  get products() {
    return allProducts();
  },
  customers: createCustomers(now),
  nextId: 90_100_001,
});
