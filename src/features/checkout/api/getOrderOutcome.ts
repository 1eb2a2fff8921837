import { getForegroundTime } from '@/core/foreground';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { getState } from '@/core/store/storeAccess';
import { wait } from '@/core/wait';
import { getRecentOrders, getTrackOrderDetails } from '@/features/orders/api/ordersApi';
import type { OrderDetails } from '@/features/orders/state/orderRecords';
import type { CheckoutSummary } from '../state/checkoutRecords';
import { getOrderIds } from '../state/orderIds';
import { forgetPendingOrder, getPendingOrder, type OrderReference } from '../state/pendingOrder';
import { getCheckoutSummary } from './checkoutApi';
import { COMMIT_TIMEOUT_MS } from './placeOrder';

/**
 * A placed order. It may differ from the one shown, because another phone can change the cart until the last moment.
 */
export interface PlacedOrder {
  orderIds: string[];
  /** The email of its billing address. */
  email?: string;
}

export interface OrderOutcome {
  /** "gone" means neither open nor placed: another phone has changed the cart, or the session has ended. */
  outcome: 'open' | 'placed' | 'gone' | 'unknown';
  /** The open order as it is now. If the outcome is "gone", the order that has replaced it. */
  checkoutSummary?: CheckoutSummary;
  placed?: PlacedOrder;
}

const RETRY_DELAY_MS = 2000;

/** Retries once after a pause, because a connection that has just failed may need a moment to recover. */
async function readOrder() {
  const answer = await getCheckoutSummary();
  if (!answer.error) return answer;
  await wait(RETRY_DELAY_MS);
  return getCheckoutSummary();
}

/**
 * Finds the placed orders with these ids. Undefined if that fails. For a signed-in customer the order history is
 * searched first, because another phone may have changed the billing email that the lookup needs. The history lacks
 * orders that were placed as a guest, so the lookup comes second.
 */
async function findPlacedOrders({ orderIds, emails }: OrderReference): Promise<OrderDetails[] | undefined> {
  const isMember = isUserLoggedSelector(getState());
  const history = isMember ? await getRecentOrders().catch(() => undefined) : { orders: [] };
  const ordersInHistory = history?.orders.filter(({ orderId }) => orderIds.includes(orderId)) ?? [];
  if (ordersInHistory.length > 0) return ordersInHistory;
  const lookups = await Promise.all(
    orderIds.flatMap((id) => emails.map((email) => getTrackOrderDetails(email, id))),
  );
  const orders = lookups.flatMap((answer) => ('error' in answer ? [] : answer));
  const mayExist = !history || lookups.some((answer) => 'error' in answer && answer.mayExist);
  return orders.length === 0 && mayExist ? undefined : orders;
}

/**
 * Finds out whether an order was placed when its request failed or had no answer. An order that isn't open any more was
 * placed only if the back end finds it, because the cart also disappears when the session ends.
 */
export async function getOrderOutcome(order: OrderReference): Promise<OrderOutcome> {
  const { checkoutSummary, error } = await readOrder();
  if (error) return { outcome: 'unknown' };
  if (checkoutSummary && getOrderIds(checkoutSummary).some((id) => order.orderIds.includes(id)))
    return { outcome: 'open', checkoutSummary };
  const placed = await findPlacedOrders(order);
  if (!placed) return { outcome: 'unknown' };
  if (placed.length === 0) return { outcome: 'gone', checkoutSummary };
  const orderIds = order.orderIds.filter((id) => placed.some(({ orderId }) => orderId === id));
  return { outcome: 'placed', placed: { orderIds, email: placed[0]!.billingAddress?.email } };
}

const POLL_INTERVAL_MS = 5000;
/**
 * The shop may still place an order after the request has timed out. A customer who is told too early that it wasn't
 * placed would buy twice.
 */
const MAX_IN_FLIGHT_MS = 2 * COMMIT_TIMEOUT_MS;

const getLastAttempt = async () => (await getPendingOrder())?.attempts.at(-1) ?? 0;

/**
 * Polls the outcome of the pending order until it is final or can't be found out, and then forgets the order. Resolves
 * to undefined if there is no pending order, if it is sent again, or if the customer changes.
 */
export async function pollOrderOutcome(): Promise<OrderOutcome | undefined> {
  const attempt = await getLastAttempt();
  const giveUpAt = getForegroundTime() + COMMIT_TIMEOUT_MS;
  for (let order = await getPendingOrder(); order; order = await getPendingOrder()) {
    const result = await getOrderOutcome(order);
    if ((await getLastAttempt()) !== attempt) return undefined;
    const isFinal =
      result.outcome === 'unknown' ? getForegroundTime() > giveUpAt : Date.now() > attempt + MAX_IN_FLIGHT_MS;
    if (result.placed || isFinal) {
      await forgetPendingOrder();
      return result;
    }
    await wait(POLL_INTERVAL_MS);
  }
  return undefined;
}
