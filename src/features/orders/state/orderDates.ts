import { daysFromToday, formatDay, parseDay } from '@/core/days';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { OrderDetails, ShipmentGroup } from './orderRecords';

/** For this time, a purchase can be returned with its barcode. */
const RETURN_DAYS = 90;

/** "March 5, 2027" */
export const formatOrderDate = (text: string) => formatDay(text, 'MMMM D, YYYY');

/** A delivery is charged when it ships, separately for each shipment. */
export const getOrderTransactionDate = (
  { orderType, transactionDate }: Pick<OrderDetails, 'orderType' | 'transactionDate'>,
  shipment: Pick<ShipmentGroup, 'transactionDate'>,
) => (orderType === OrderCategory.SHIP_TO_HOME ? shipment.transactionDate : transactionDate);

export function isDateMoreThan90DaysAgo(text?: string): boolean {
  const day = parseDay(text);
  return !!day && -daysFromToday(day) > RETURN_DAYS;
}

/** "Tue, March 5" for a date, or the text of the back end. Empty if there is neither. */
export function getDeliveryEstimate(text = ''): string {
  if (/Est\.|Next/.test(text)) return text.split(': ').at(-1)!;
  return formatDay(text, 'ddd, MMMM D');
}
