import { createCustomers } from './customers';
import { products } from './products';
import { stores } from './stores';
import type { World } from './types';
import { vehicles } from './vehicles/vehicles';

/** A fresh world. Only the customers change, so only they are made anew; their past ends at `now`. */
export const createWorld = (now: Date): World => ({
  stores,
  vehicles,
  products,
  customers: createCustomers(now),
  nextId: 90_100_001,
});
