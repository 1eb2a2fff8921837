import type { CheckoutSummary } from './checkoutRecords';

/** One purchase is up to two orders: what is picked up, and what is sent. */
export const getOrderIds = ({ bopus, sth }: Pick<CheckoutSummary, 'bopus' | 'sth'>): string[] => [
  ...new Set([...(bopus?.groups ?? []), ...(sth?.groups ?? [])].map(({ orderId }) => orderId)),
];
