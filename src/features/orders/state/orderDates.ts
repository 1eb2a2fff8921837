import { daysFromToday, formatDay, readDay } from '@/core/days';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { OrderDetails, ShipmentGroup } from './orderRecords';

/** For so long a purchase can be returned by its barcode. */
const RETURN_DAYS = 90;

/** "March 5, 2027" */
export const formatOrderDate = (text: string) => formatDay(text, 'MMMM D, YYYY');

/** What is sent is paid when it leaves, parcel by parcel. */
export const getOrderTransactionDate = (
  { orderType, transactionDate }: Pick<OrderDetails, 'orderType' | 'transactionDate'>,
  shipment: Pick<ShipmentGroup, 'transactionDate'>,
) => (orderType === OrderCategory.SHIP_TO_HOME ? shipment.transactionDate : transactionDate);

export function isDateMoreThan90DaysAgo(text?: string): boolean {
  const day = readDay(text);
  return !!day && -daysFromToday(day) > RETURN_DAYS;
}

/** "Tue, March 5" from a date, or what the back end says in words; empty when it says nothing. */
export function getDeliveryEstimate(text = ''): string {
  if (/Est\.|Next/.test(text)) return text.split(': ').at(-1)!;
  return formatDay(text, 'ddd, MMMM D');
}
