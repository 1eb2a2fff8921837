/*
 * Builds the short delivery texts from a shipment or shipping method. A price that is zero or
 * missing becomes "Free", and a date that can't be read gives an empty text.
 */
import { dayjs } from '@/core/dayjs';
import { daysFromToday, formatDay, parseDay } from '@/core/days';
import { formatPrice } from '@/core/formatters';
import type { ShippingMethodOption, SthGroup } from './checkoutRecords';

/** "Shipping Ground - Free" */
export const getShippingTitle = ({
  shippingOptions,
  shippingPrice,
}: Pick<SthGroup, 'shippingOptions' | 'shippingPrice'>) =>
  `${shippingOptions.shippingMethodName} - ${(shippingPrice && formatPrice(shippingPrice)) || 'Free'}`;

/** "Arriving Tue, Mar 5"; empty without a date. */
export function getArrivalText({ shippingMethodETA }: SthGroup['shippingOptions']): string {
  return formatDay(shippingMethodETA, '[Arriving] ddd, MMM D');
}

/** "Next Day Delivery - $9.99" */
export function getMethodLabel({ name, amount, discounted, amountAfterDiscount }: ShippingMethodOption) {
  const price = discounted ? amountAfterDiscount : amount;
  // Both values must be nonzero: a discounted method with amount 5.99 and amountAfterDiscount 2.5
  // shows $2.50, but without amountAfterDiscount it shows "Free".
  return `${name} - ${(amount && price && formatPrice(price)) || 'Free'}`;
}

/** "(Est. delivery: Fri, Mar 08)"; empty without a date. */
export function formatEstimatedDeliveryDate(date?: string | null): string {
  const day = parseDay(date);
  if (!day) return '';
  // Index 0 is today and 1 is tomorrow. Any other difference, even a negative one, finds no entry
  // and falls back to the formatted date.
  const near = ['Today', 'Tomorrow'][daysFromToday(day)];
  return `(Est. delivery: ${near ?? dayjs(day).format('ddd, MMM DD')})`;
}
