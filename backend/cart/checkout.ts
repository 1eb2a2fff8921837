import type { Belongings, Checkout, World } from '../world/types';

/** The order that is being put together; a new one gets its numbers here. */
export const checkoutOf = (belongings: Belongings, world: World): Checkout =>
  (belongings.checkout ??= {
    storeOrderId: String(world.nextId++),
    onlineOrderId: String(world.nextId++),
    promoCodes: [],
    bundles: [],
    giftCards: [],
    usesRewards: false,
  });
