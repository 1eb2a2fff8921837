import type { CheckoutSummary } from './checkoutRecords';

/** A purchase as payment processors know it. Months and days of the week count from 0, as in all ids so far. */
export const createOrderId = (now = new Date()): string =>
  `AN_${now.getFullYear()}${now.getMonth()}${now.getDay()}_${now.getTime()}`;

/** One purchase is up to two orders: what is picked up, and what is sent. */
export const getOrderIds = ({ bopus, sth }: Pick<CheckoutSummary, 'bopus' | 'sth'>): string[] => [
  ...new Set([...(bopus?.groups ?? []), ...(sth?.groups ?? [])].map(({ orderId }) => orderId)),
];
