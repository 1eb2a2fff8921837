import { allProducts } from './catalogue/products';
import { createCustomers } from './customers';
import { stores } from './stores';
import type { World } from './types';
import { vehicles } from './vehicles/vehicles';

/** A fresh world. Only what can change is made anew; its past ends at `now`. */
export const createWorld = (now: Date): World => {
  const customers = createCustomers(now);
  return {
    stores,
    vehicles,
    get products() {
      return allProducts();
    },
    customers,
    memberships: customers.flatMap(({ rewards }) => rewards ?? []),
    orders: [],
    giftCards: [],
    promoCodes: [],
    deals: [],
    reviews: [],
    nextId: 90_100_001,
  };
};
