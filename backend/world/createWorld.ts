import { allProducts } from './catalogue/products';
import { createCustomers } from './customers';
import { createDeals } from './deals';
import { createGiftCards } from './giftCards';
import { createStoreMemberships } from './memberships';
import { recordSampleOrders, createOrders } from './sampleOrders';
import { promoCodes } from './promoCodes';
import { stores } from './stores';
import type { Deal, Order, World } from './types';
import { vehicles } from './vehicles/vehicles';

/** Creates a new world whose history ends at `now`. Data that can't change is shared with other worlds. */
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
        recordSampleOrders(this);
      }
      return orders;
    },
    giftCards: createGiftCards(),
    promoCodes,
    // Created at the first access, like the products.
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
  // The activity of a rewards account comes from the orders, so reading it creates them first.
  for (const membership of memberships) {
    const { activity } = membership;
    Object.defineProperty(membership, 'activity', { get: () => world.orders && activity });
  }
  return world;
};
