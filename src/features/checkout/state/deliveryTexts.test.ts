/*
 * Checks the texts for prices and arrival days against fixed expectations. The label cases run
 * through one table, while the shipment and estimate texts share a test with a frozen clock, since
 * "Today" and "Tomorrow" depend on the current day.
 */
import {
  formatEstimatedDeliveryDate,
  getArrivalText,
  getMethodLabel,
  getShippingTitle,
} from './deliveryTexts';

const method = { id: '206', name: 'Next Day Delivery', description: 'Next Day' };

test.each([
  [{ amount: 9.99 }, 'Next Day Delivery - $9.99'],
  [{ amount: 0 }, 'Next Day Delivery - Free'],
  [{}, 'Next Day Delivery - Free'],
  [{ amount: 5.99, discounted: true }, 'Next Day Delivery - Free'],
  [{ amount: 5.99, discounted: true, amountAfterDiscount: 0 }, 'Next Day Delivery - Free'],
  [{ amount: 5.99, discounted: true, amountAfterDiscount: 2.5 }, 'Next Day Delivery - $2.50'],
])('a shipping method with %j is shown as "%s"', (price, label) => {
  expect(getMethodLabel({ ...method, ...price })).toBe(label);
});

test('a shipment shows its price and its day of arrival, in any time zone', () => {
  // Half an hour before midnight, "Tomorrow" must come from the calendar day, not from 24 elapsed
  // hours. The time has no offset, so it is local in every time zone.
  jest.useFakeTimers({ now: new Date('2024-03-05T23:30:00') });
  const shippingOptions = {
    shippingMethod: 'Ground',
    shippingMethodName: 'Shipping Ground',
    shippingMethodETA: '2024-03-08T00:00:00+09:00',
  };
  // Zero and NaN are both falsy, so neither reaches the price formatter.
  expect(getShippingTitle({ shippingOptions, shippingPrice: 0 })).toBe('Shipping Ground - Free');
  expect(getShippingTitle({ shippingOptions, shippingPrice: NaN })).toBe('Shipping Ground - Free');
  expect(getShippingTitle({ shippingOptions, shippingPrice: 5.99 })).toBe('Shipping Ground - $5.99');
  // In UTC this moment is still March 7, so the day must be taken as written, without conversion.
  expect(getArrivalText(shippingOptions)).toBe('Arriving Fri, Mar 8');
  expect(getArrivalText({ ...shippingOptions, shippingMethodETA: 'soon' })).toBe('');
  expect(['2024-03-05', '2024-03-06', '3/8/2024', ''].map(formatEstimatedDeliveryDate)).toEqual([
    '(Est. delivery: Today)',
    '(Est. delivery: Tomorrow)',
    '(Est. delivery: Fri, Mar 08)',
    '',
  ]);
  jest.useRealTimers();
});
