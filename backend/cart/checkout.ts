import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { belongingsOf } from '../server/sessions';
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

/** That of whoever is calling. */
export const ownCheckout = (c: Context<RetailerEnv>) =>
  checkoutOf(belongingsOf(c.var.session), c.var.state.world);
