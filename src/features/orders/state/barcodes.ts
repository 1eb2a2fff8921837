import { formatDay } from '@/core/days';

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
