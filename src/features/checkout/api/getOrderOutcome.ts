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

/** An order in the books. Up to the last moment another phone may have changed it. */
export interface PlacedOrder {
  orderIds: string[];
  /** Of whoever has paid it. */
  email?: string;
}

export interface OrderOutcome {
  /** One that is gone isn't known any more: the cart has become another elsewhere, or the session has ended. */
  outcome: 'open' | 'placed' | 'gone' | 'unknown';
  /** The order as it is now, while it's open, or the one that has taken its place. */
  checkoutSummary?: CheckoutSummary;
  placed?: PlacedOrder;
}

const RETRY_DELAY_MS = 2000;

/** A connection that has lost the answer to a payment may need a moment to come back. */
async function readOrder() {
  const answer = await getCheckoutSummary();
  if (!answer.error) return answer;
  await wait(RETRY_DELAY_MS);
  return getCheckoutSummary();
}

/**
 * What the books have of it; nothing if they can't be read. Members have other phones, which may change the bill's e-mail,
 * so their history comes first. It lacks what they sent as a guest, before they signed in.
 */
async function findPlacedOrders({ orderIds, emails }: OrderReference): Promise<OrderDetails[] | undefined> {
  const isMember = isUserLoggedSelector(getState());
  const history = isMember ? await getRecentOrders().catch(() => undefined) : { orders: [] };
  const own = history?.orders.filter(({ orderId }) => orderIds.includes(orderId)) ?? [];
  if (own.length > 0) return own;
  const answers = await Promise.all(
    orderIds.flatMap((id) => emails.map((email) => getTrackOrderDetails(email, id))),
  );
  const orders = answers.flatMap((answer) => ('error' in answer ? [] : answer));
  const mayExist = !history || answers.some((answer) => 'error' in answer && answer.mayExist);
  return orders.length === 0 && mayExist ? undefined : orders;
}

/**
 * What has become of an order that was sent off without a good answer. It is still open, or it was placed and the answer
 * got lost on the way. One that is gone was only placed if it is in the books: the session may have ended and taken the
 * cart along.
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
/** The shop may go on with an order that the phone has given up. Who is told too early that it wasn't placed buys it twice. */
const MAX_IN_FLIGHT_MS = 2 * COMMIT_TIMEOUT_MS;

const getLastAttempt = async () => (await getPendingOrder())?.attempts.at(-1) ?? 0;

/**
 * Asks what has become of the order that the phone has kept, until somebody knows and it can't be on its way any more.
 * Gives nothing if there is none, or once it is another customer's or was sent again.
 */
export async function pollOrderOutcome(): Promise<OrderOutcome | undefined> {
  const press = await getLastAttempt();
  const end = getForegroundTime() + COMMIT_TIMEOUT_MS;
  for (let order = await getPendingOrder(); order; order = await getPendingOrder()) {
    const found = await getOrderOutcome(order);
    if ((await getLastAttempt()) !== press) return undefined;
    const isOver =
      found.outcome === 'unknown' ? getForegroundTime() > end : Date.now() > press + MAX_IN_FLIGHT_MS;
    if (found.placed || isOver) {
      await forgetPendingOrder();
      return found;
    }
    await wait(POLL_INTERVAL_MS);
  }
  return undefined;
}
