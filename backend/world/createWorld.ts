import { allProducts } from './catalogue/products';
import { createCustomers } from './customers';
import { createDeals } from './deals';
import { createGiftCards } from './giftCards';
import { createStoreMemberships } from './memberships';
import { countOrders, createOrders } from './sampleOrders';
import { promoCodes } from './promoCodes';
import { stores } from './stores';
import type { Deal, Order, World } from './types';
import { vehicles } from './vehicles/vehicles';

/** A fresh world. Only what can change is made anew; its past ends at `now`. */
export const createWorld = (now: Date): World => {
  const customers = createCustomers(now);
  let deals: readonly Deal[] | undefined;
  let orders: Order[] | undefined;
  const memberships = [...customers.flatMap(({ rewards }) => rewards ?? []), ...createStoreMemberships()];
  const world: World = {
    stores,
    vehicles,
    get products() {
      return allProducts();
    },
    customers,
    closedAccounts: [],
    memberships,
    get orders() {
      if (!orders) {
        orders = createOrders(this, now);
        countOrders(this);
      }
      return orders;
    },
    giftCards: createGiftCards(),
    promoCodes,
    // Like the products, made when somebody first asks for them.
    get deals() {
      return (deals ??= createDeals(now));
    },
    set deals(others) {
      deals = others;
    },
    reviews: [],
    reviewExtras: { votes: new Map(), photos: new Map() },
    nextId: 90_100_001,
  };
  // What is in a rewards account comes from the orders, so whoever reads the one needs the others.
  for (const membership of memberships) {
    const { activity } = membership;
    Object.defineProperty(membership, 'activity', { get: () => world.orders && activity });
  }
  return world;
};
