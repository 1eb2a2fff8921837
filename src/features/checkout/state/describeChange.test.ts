import type { CheckoutSummary } from './checkoutRecords';
import { describeChange, describeExternalChange } from './describeChange';

const summary = { total: 80 };

const arriving = (shippingMethodETA: string) =>
  ({
    summary,
    sth: { groups: [{ items: [], shippingOptions: { shippingMethodETA } }] },
  }) as unknown as CheckoutSummary;

test.each([
  ['at another hour', '2027-01-05T14:00:00-06:00', true],
  ['on another day', '2027-01-06T12:00:00-06:00', false],
])('an order that arrives %s than was shown', (_, eta, isSame) => {
  expect(describeChange(arriving('2027-01-05T12:00:00-06:00'), arriving(eta)) === '').toBe(isSame);
});

test('an order that goes to somebody else at the same address is another, whatever it costs', () => {
  const sentTo = (firstName: string, total = 80) =>
    ({
      summary: { total },
      sth: { shippingAddress: { firstName, address1: '1816 N 49th Ave' } },
    }) as CheckoutSummary;
  expect(describeChange(sentTo('Marcus'), sentTo('Olga'))).toContain('where it goes');
  expect(describeChange(sentTo('Marcus', 81), sentTo('Olga'))).toMatch(/now \$81\.00\. .* where it goes/);
  expect(describeChange(sentTo('Olga', 81), sentTo('Olga'))).toBe(
    'Your order has changed. The total is now $81.00.',
  );
});

test('a customer who changes an order hears of what another phone has changed in it, and not of their own', () => {
  const order = (skuNumber: string, address1: string, total: number) =>
    ({
      summary: { total },
      sth: { shippingAddress: { address1 }, groups: [{ items: [{ skuNumber }] }] },
    }) as CheckoutSummary;
  const shown = order('1', '1816 N 49th Ave', 80);
  expect(describeExternalChange(order('1', '1816 N 49th Ave', 65), shown)).toBe('');
  expect(describeExternalChange(order('1', '1402 Farnam St', 80), shown, true)).toBe('');
  expect(describeExternalChange(order('1', '1402 Farnam St', 80), shown)).toContain('where it goes');
  expect(describeExternalChange(order('2', '1402 Farnam St', 80), shown, true)).toContain('what it holds');

  // Another way of delivery may take a part apart into several parcels.
  const inParcels = (...quantities: number[]) =>
    ({
      sth: { groups: quantities.map((quantity) => ({ items: [{ skuNumber: '1', quantity }] })) },
    }) as CheckoutSummary;
  expect(describeExternalChange(inParcels(1, 2), inParcels(3))).toBe('');
  expect(describeExternalChange(inParcels(1, 1), inParcels(3))).toContain('what it holds');
});
