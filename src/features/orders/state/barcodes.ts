import { formatDay } from '@/core/days';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { OrderDetails } from './orderRecords';

/** The barcode of a purchase in a store: store, transaction and day, with the widths that the tills read. */
export const parseTransactionInfoToBarcode = (purchase: {
  storeNumber: string;
  transactionId: string;
  date: string;
}): string =>
  purchase.storeNumber.padStart(4, '0') +
  purchase.transactionId.padStart(6, '0') +
  formatDay(purchase.date, 'MMDDYY');

export const parseOrderIdToBarcode = (orderId: string) => `ECORD${orderId}`;

/** Something that was bought in a store and not taken back, of which the till's receipt is known. */
export const isStorePurchaseWithReceipt = (order: OrderDetails): boolean =>
  order.orderType === OrderCategory.IN_STORE_PURCHASE &&
  order.orderStatus !== 'RETURN' &&
  !!(order.storeNumber && order.transactionDate && order.transactionNumber);
