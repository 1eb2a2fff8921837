import { getAwakeTime } from '@/core/absence';
import { wait } from '@/core/wait';
import { getTrackOrderDetails } from '@/features/orders/api/ordersApi';
import type { CheckoutSummary } from '../state/checkoutRecords';
import { getOrderIds } from '../state/getOrderIds';
import { forgetSentOrder, getSentOrder, type OrderReference } from '../state/sentOrder';
import { getCheckoutSummary } from './checkoutApi';
import { LONGEST_COMMIT_MS } from './placeOrder';

export interface OrderOutcome {
  /** One that is gone isn't known any more: the cart has become another elsewhere, or the session has ended. */
  outcome: 'open' | 'placed' | 'gone' | 'unknown';
  /** The order as it is now, while it's open, or the one that has taken its place. */
  checkoutSummary?: CheckoutSummary;
}

const MOMENT_MS = 2000;

/** A connection that has lost the answer to a payment may need a moment to come back. */
async function readOrder() {
  const answer = await getCheckoutSummary();
  if (!answer.error) return answer;
  await wait(MOMENT_MS);
  return getCheckoutSummary();
}

/**
 * What has become of an order that was sent off without a good answer. It is still open, or it was placed and the answer
 * got lost on the way. One that is gone was only placed if it can be looked up: the session may have ended and taken the
 * cart along.
 */
export async function findOutAboutOrder({ orderIds, email }: OrderReference): Promise<OrderOutcome> {
  const { checkoutSummary, error } = await readOrder();
  if (error) return { outcome: 'unknown' };
  if (checkoutSummary && getOrderIds(checkoutSummary).some((id) => orderIds.includes(id)))
    return { outcome: 'open', checkoutSummary };
  // Either may be missing: another phone can have everything sent, or picked up, at the last moment.
  const orders = await Promise.all(orderIds.map((id) => getTrackOrderDetails(email, id)));
  if (orders.some((order) => !('error' in order))) return { outcome: 'placed' };
  const mayExist = orders.some((order) => 'error' in order && order.mayExist);
  return mayExist ? { outcome: 'unknown' } : { outcome: 'gone', checkoutSummary };
}

const PAUSE_MS = 5000;
/** The shop may go on with an order that the phone has given up. Who is told too early that it wasn't placed buys it twice. */
const LONGEST_WAY_MS = 2 * LONGEST_COMMIT_MS;

/**
 * Asks what has become of the order that the phone has kept, until somebody knows and it can't be on its way any more.
 * Gives nothing if there is none, or once it is another customer's or was sent again.
 */
export async function followSentOrder() {
  const order = await getSentOrder();
  const end = getAwakeTime() + LONGEST_COMMIT_MS;
  while (order) {
    const { outcome } = await findOutAboutOrder(order);
    if ((await getSentOrder())?.sentAt !== order.sentAt) return undefined;
    const isOver = outcome === 'unknown' ? getAwakeTime() > end : Date.now() > order.sentAt + LONGEST_WAY_MS;
    if (outcome === 'placed' || isOver) {
      await forgetSentOrder();
      return { order, outcome };
    }
    await wait(PAUSE_MS);
  }
  return undefined;
}
