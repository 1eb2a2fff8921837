import { deleteFromKeyStore, getFromKeyStore, saveToKeyStore } from '@/core/environment/keyStore';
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

const KEY = 'sentOrder';

export const getReference = (order: CheckoutSummary): OrderReference => ({
  orderIds: getOrderIds(order),
  email: order.billing.email,
});

/** From here on it may be placed. The phone keeps its number until the answer is known, as the app may end before. */
export const keepSentOrder = (order: CheckoutSummary): Promise<void> =>
  saveToKeyStore(KEY, JSON.stringify({ ...getReference(order), sentAt: Date.now() })).catch(() => {});

export const forgetSentOrder = (): Promise<void> => deleteFromKeyStore(KEY).catch(() => {});

/** The order of which nobody knows yet what has become of it. */
export async function getSentOrder(): Promise<SentOrder | undefined> {
  const text = await getFromKeyStore(KEY);
  return text ? (JSON.parse(text) as SentOrder) : undefined;
}
