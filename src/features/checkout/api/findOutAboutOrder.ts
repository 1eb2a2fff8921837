import { watchSession } from '@/core/session/watchSession';
import type { CheckoutSummary } from '@/features/checkout/state/checkoutRecords';
import { getOrderIds } from '@/features/checkout/state/getOrderIds';
import { getTrackOrderDetails } from '@/features/orders/api/ordersApi';
import { getCheckoutSummary } from './checkoutApi';

export interface OrderOutcome {
  /** One that is gone isn't known any more: the cart has become another elsewhere, or the session has ended. */
  outcome: 'open' | 'placed' | 'gone' | 'unknown';
  /** The order as it is now, while it's open, or the one that has taken its place. */
  checkoutSummary?: CheckoutSummary;
}

/**
 * What has become of an order that was sent off without a good answer. It is still open, or it was placed and the answer
 * got lost on the way. One that is gone was only placed if it can be looked up: the session may have ended and taken the
 * cart along.
 */
export async function findOutAboutOrder(checkout: CheckoutSummary): Promise<OrderOutcome> {
  const { checkoutSummary, error } = await getCheckoutSummary();
  if (error) return { outcome: 'unknown' };
  const orderIds = getOrderIds(checkout);
  if (checkoutSummary && getOrderIds(checkoutSummary).some((id) => orderIds.includes(id)))
    return { outcome: 'open', checkoutSummary };
  const order = await getTrackOrderDetails(checkout.billing.email, orderIds[0] ?? '');
  if (!('error' in order)) return { outcome: 'placed' };
  return order.mayExist ? { outcome: 'unknown' } : { outcome: 'gone', checkoutSummary };
}

const PAUSE_MS = 5000;

/**
 * Asks for a minute at most: what was sent off may be placed though the order still looks open. Only tells the customer
 * whose order it is.
 */
export async function isPlacedAfterAll(checkout: CheckoutSummary): Promise<boolean> {
  const session = watchSession();
  const end = Date.now() + 60_000;
  while (Date.now() < end && !session.isOver()) {
    const { outcome } = await findOutAboutOrder(checkout);
    if (outcome === 'placed') return !session.isOver();
    if (outcome === 'gone') return false;
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
  return false;
}
