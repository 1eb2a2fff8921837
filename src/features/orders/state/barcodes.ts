import dayjs from 'dayjs';
import { readDay } from '@/core/days';

/** The barcode of a purchase in a store: store, transaction and day, with the widths that the tills read. */
export function parseTransactionInfoToBarcode(purchase: {
  storeNumber: string;
  transactionId: string;
  date: string;
}): string {
  const day = readDay(purchase.date);
  return (
    purchase.storeNumber.padStart(4, '0') +
    purchase.transactionId.padStart(6, '0') +
    (day ? dayjs(day).format('MMDDYY') : '')
  );
}

export const parseOrderIdToBarcode = (orderId: string) => `ECORD${orderId}`;
