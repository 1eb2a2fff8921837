import type { CheckoutSummary } from './checkoutRecords';

/** An id for payment processors. Months and weekdays count from 0, as in all earlier ids. */
export const createOrderId = (now = new Date()): string =>
  `AN_${now.getFullYear()}${now.getMonth()}${now.getDay()}_${now.getTime()}`;

/** A purchase consists of up to two orders: one for pickup and one for delivery. */
export const getOrderIds = ({ bopus, sth }: Pick<CheckoutSummary, 'bopus' | 'sth'>): string[] => [
  ...new Set([...(bopus?.groups ?? []), ...(sth?.groups ?? [])].map(({ orderId }) => orderId)),
];
