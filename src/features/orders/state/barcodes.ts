import { formatDay } from '@/core/days';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { OrderDetails } from './orderRecords';

/**
 * The barcode of an in-store purchase: store, transaction and date, with the lengths that the store's scanners expect.
 */
export const parseTransactionInfoToBarcode = (purchase: {
  storeNumber: string;
  transactionId: string;
  date: string;
}): string =>
  purchase.storeNumber.padStart(4, '0') +
  purchase.transactionId.padStart(6, '0') +
  formatDay(purchase.date, 'MMDDYY');

export const parseOrderIdToBarcode = (orderId: string) => `ECORD${orderId}`;

/** An in-store purchase that wasn't returned, with all data for the barcode of its receipt. */
export const isStorePurchaseWithReceipt = (order: OrderDetails): boolean =>
  order.orderType === OrderCategory.IN_STORE_PURCHASE &&
  order.orderStatus !== 'RETURN' &&
  !!(order.storeNumber && order.transactionDate && order.transactionNumber);
