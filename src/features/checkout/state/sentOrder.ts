import { createRecord } from '@/core/environment/createRecord';
import type { CheckoutSummary } from './checkoutRecords';
import { getOrderIds } from './getOrderIds';

/** By these anybody can look an order up. */
export interface OrderReference {
  orderIds: string[];
  /** Those that its bill has had: a late order takes the last, whoever has paid it. */
  emails: string[];
}

export interface SentOrder extends OrderReference {
  /** When it was sent: one time for each press of which nobody knows what has become. */
  presses: number[];
}

const record = createRecord<SentOrder>('sentOrder');

export const getReference = (order: CheckoutSummary): OrderReference => ({
  orderIds: getOrderIds(order),
  emails: [order.billing.email],
});

export const forgetSentOrder = record.forget;

/** The order of which nobody knows yet what has become of it. */
export const getSentOrder = record.recall;

/** The same, if it is this one: the cart may have become another since. */
export async function recallAsSent(order: CheckoutSummary): Promise<SentOrder | undefined> {
  const sent = await getSentOrder();
  return sent?.orderIds.some((id) => getOrderIds(order).includes(id)) ? sent : undefined;
}

/**
 * From here on this press may place the order. The phone keeps it until it is settled, as the app may end before, beside
 * those that have had no answer.
 */
export async function keepPress(order: CheckoutSummary): Promise<number> {
  const { emails = [], presses = [] } = (await recallAsSent(order)) ?? {};
  const press = Date.now();
  const reference = getReference(order);
  await record.keep({
    ...reference,
    emails: [...new Set([...emails, ...reference.emails])],
    presses: [...presses, press],
  });
  return press;
}

/** This press hasn't placed the order, and never will. An earlier one still may. */
export async function settlePress(press: number): Promise<void> {
  const sent = await getSentOrder();
  const presses = sent?.presses.filter((one) => one !== press) ?? [];
  await (sent && presses.length > 0 ? record.keep({ ...sent, presses }) : forgetSentOrder());
}

/** To be called before the open order's bill gets another e-mail. */
export async function noteBillEmail(email: string): Promise<void> {
  const sent = await getSentOrder();
  if (sent && !sent.emails.includes(email)) await record.keep({ ...sent, emails: [...sent.emails, email] });
}
