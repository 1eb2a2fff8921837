import { createRecord } from '@/core/environment/createRecord';
import type { CheckoutSummary } from './checkoutRecords';
import { getOrderIds } from './getOrderIds';

/** By this anybody can look an order up. */
export interface OrderReference {
  orderIds: string[];
  email: string;
}

export interface SentOrder extends OrderReference {
  sentAt: number;
}

const record = createRecord<SentOrder>('sentOrder');

export const getReference = (order: CheckoutSummary): OrderReference => ({
  orderIds: getOrderIds(order),
  email: order.billing.email,
});

/** From here on it may be placed. The phone keeps its number until the answer is known, as the app may end before. */
export const keepSentOrder = (order: CheckoutSummary): Promise<void> =>
  record.keep({ ...getReference(order), sentAt: Date.now() });

export const forgetSentOrder = record.forget;

/** The order of which nobody knows yet what has become of it. */
export const getSentOrder = record.recall;

/** The same, if it is this one: the cart may have become another since. */
export async function recallAsSent(order: CheckoutSummary): Promise<SentOrder | undefined> {
  const sent = await getSentOrder();
  return sent?.orderIds.some((id) => getOrderIds(order).includes(id)) ? sent : undefined;
}
