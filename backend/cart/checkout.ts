import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { shoppingDataOf } from '../server/sessions';
import type { ShoppingData, Checkout, World } from '../world/types';

/** The order that is being prepared. A new one gets its numbers here. */
export const checkoutOf = (shoppingData: ShoppingData, world: World): Checkout =>
  (shoppingData.checkout ??= {
    storeOrderId: String(world.nextId++),
    onlineOrderId: String(world.nextId++),
    promoCodes: [],
    bundles: [],
    giftCards: [],
    usesRewards: false,
  });

/** The caller's own. */
export const ownCheckout = (c: Context<RetailerEnv>) =>
  checkoutOf(shoppingDataOf(c.var.session), c.var.state.world);
