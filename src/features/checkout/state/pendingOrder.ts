import { createStoredValue } from '@/core/environment/createStoredValue';
import type { CheckoutSummary } from './checkoutRecords';
import { getOrderIds } from './orderIds';

/** The data that the order lookup needs. */
export interface OrderReference {
  orderIds: string[];
  /**
   * Each email that the billing address has had. An order that is placed late has the latest one, not the one it was
   * sent with.
   */
  emails: string[];
}

export interface PendingOrder extends OrderReference {
  /** The time of each attempt that has no answer yet. */
  attempts: number[];
}

const record = createStoredValue<PendingOrder>('pendingOrder');

export const getReference = (order: CheckoutSummary): OrderReference => ({
  orderIds: getOrderIds(order),
  emails: [order.billing.email],
});

export const forgetPendingOrder = record.clear;

/** The order that was sent to be placed and has no answer yet. */
export const getPendingOrder = record.load;

/** The pending order, if it is this one. The cart may have become another order since. */
export async function getIfPending(order: CheckoutSummary): Promise<PendingOrder | undefined> {
  const pending = await getPendingOrder();
  return pending?.orderIds.some((id) => getOrderIds(order).includes(id)) ? pending : undefined;
}

/**
 * Call this before the order is sent: the app may be killed before the answer comes. Earlier attempts without an answer
 * are kept.
 */
export async function addAttempt(order: CheckoutSummary): Promise<number> {
  const { emails = [], attempts = [] } = (await getIfPending(order)) ?? {};
  const attempt = Date.now();
  const reference = getReference(order);
  await record.save({
    ...reference,
    emails: [...new Set([...emails, ...reference.emails])],
    attempts: [...attempts, attempt],
  });
  return attempt;
}

/** Call this when an attempt was refused. An earlier attempt may still place the order. */
export async function removeAttempt(attempt: number): Promise<void> {
  const pending = await getPendingOrder();
  const attempts = pending?.attempts.filter((time) => time !== attempt) ?? [];
  await (pending && attempts.length > 0 ? record.save({ ...pending, attempts }) : forgetPendingOrder());
}

/** Call this before the billing address of the open order gets another email. */
export async function addBillingEmail(email: string): Promise<void> {
  const pending = await getPendingOrder();
  if (pending && !pending.emails.includes(email))
    await record.save({ ...pending, emails: [...pending.emails, email] });
}
