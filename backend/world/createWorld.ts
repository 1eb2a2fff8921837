import { createCustomers } from './customers';
import { products } from './products';
import { stores } from './stores';
import type { World } from './types';
import { registrations, vehicles } from './vehicles';

/** A fresh world. Only the customers change, so only they are made anew; their past ends at `now`. */
export const createWorld = (now: Date): World => ({
  stores,
  vehicles,
  registrations,
  products,
  customers: createCustomers(now),
});
