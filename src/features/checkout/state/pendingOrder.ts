import { createRecord } from '@/core/environment/createRecord';
import type { CheckoutSummary } from './checkoutRecords';
import { getOrderIds } from './orderIds';

/** By these anybody can look an order up. */
export interface OrderReference {
  orderIds: string[];
  /** Those that its bill has had: a late order takes the last, whoever has paid it. */
  emails: string[];
}

export interface PendingOrder extends OrderReference {
  /** When it was sent: one time for each press of which nobody knows what has become. */
  attempts: number[];
}

const record = createRecord<PendingOrder>('pendingOrder');

export const getReference = (order: CheckoutSummary): OrderReference => ({
  orderIds: getOrderIds(order),
  emails: [order.billing.email],
});

export const forgetPendingOrder = record.forget;

/** The order of which nobody knows yet what has become of it. */
export const getPendingOrder = record.recall;

/** The same, if it is this one: the cart may have become another since. */
export async function getIfPending(order: CheckoutSummary): Promise<PendingOrder | undefined> {
  const sent = await getPendingOrder();
  return sent?.orderIds.some((id) => getOrderIds(order).includes(id)) ? sent : undefined;
}

/**
 * From here on this press may place the order. The phone keeps it until it is settled, as the app may end before, beside
 * those that have had no answer.
 */
export async function addAttempt(order: CheckoutSummary): Promise<number> {
  const { emails = [], attempts = [] } = (await getIfPending(order)) ?? {};
  const press = Date.now();
  const reference = getReference(order);
  await record.keep({
    ...reference,
    emails: [...new Set([...emails, ...reference.emails])],
    attempts: [...attempts, press],
  });
  return press;
}

/** This press hasn't placed the order, and never will. An earlier one still may. */
export async function removeAttempt(press: number): Promise<void> {
  const sent = await getPendingOrder();
  const attempts = sent?.attempts.filter((one) => one !== press) ?? [];
  await (sent && attempts.length > 0 ? record.keep({ ...sent, attempts }) : forgetPendingOrder());
}

/** To be called before the open order's bill gets another e-mail. */
export async function addBillingEmail(email: string): Promise<void> {
  const sent = await getPendingOrder();
  if (sent && !sent.emails.includes(email)) await record.keep({ ...sent, emails: [...sent.emails, email] });
}
