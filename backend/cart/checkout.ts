import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { belongingsOf } from '../server/sessions';
import type { Belongings, Checkout, World } from '../world/types';

/** The order that is being prepared. A new one gets its numbers here. */
export const checkoutOf = (belongings: Belongings, world: World): Checkout =>
  (belongings.checkout ??= {
    storeOrderId: String(world.nextId++),
    onlineOrderId: String(world.nextId++),
    promoCodes: [],
    bundles: [],
    giftCards: [],
    usesRewards: false,
  });

/** The caller's own. */
export const ownCheckout = (c: Context<RetailerEnv>) =>
  checkoutOf(belongingsOf(c.var.session), c.var.state.world);
