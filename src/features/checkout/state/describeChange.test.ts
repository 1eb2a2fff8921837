/*
 * Checks which differences between two orders are reported to the customer, and in which words.
 * Small builders create partial orders holding just the fields that a case compares, and casts
 * make them pass as whole summaries. The first tests cover every difference, the last one those
 * left after the customer's own change.
 */
import type { CheckoutSummary } from './checkoutRecords';
import { describeChange, describeExternalChange } from './describeChange';

/**
 * Shared by both orders, so the arrival date alone can differ.
 */
const summary = { total: 80 };

const arriving = (shippingMethodETA: string) =>
  ({
    summary,
    sth: { groups: [{ items: [], shippingOptions: { shippingMethodETA } }] },
  }) as unknown as CheckoutSummary;

test.each([
  ['another hour on the same day is not a change', '2027-01-05T14:00:00-06:00', true],
  ['another day is a change', '2027-01-06T12:00:00-06:00', false],
])('arrival date: %s', (_, eta, isSame) => {
  expect(describeChange(arriving('2027-01-05T12:00:00-06:00'), arriving(eta)) === '').toBe(isSame);
});

test('another recipient at the same address is a change, with or without a new total', () => {
  const sentTo = (firstName: string, total = 80) =>
    ({
      summary: { total },
      sth: { shippingAddress: { firstName, address1: '1816 N 49th Ave' } },
    }) as CheckoutSummary;
  expect(describeChange(sentTo('Marcus'), sentTo('Olga'))).toContain('where it goes');
  // The new total comes first, then the request to check the rest, so the pattern also fixes the
  // order of the sentences.
  expect(describeChange(sentTo('Marcus', 81), sentTo('Olga'))).toMatch(/now \$81\.00\. .* where it goes/);
  expect(describeChange(sentTo('Olga', 81), sentTo('Olga'))).toBe(
    'Your order has changed. The total is now $81.00.',
  );
});

test('after a change by the customer, only changes by another phone are described', () => {
  // The items have no quantity, so their count becomes NaN on both sides and the SKU alone decides
  // whether they match.
  const order = (skuNumber: string, address1: string, total: number) =>
    ({
      summary: { total },
      sth: { shippingAddress: { address1 }, groups: [{ items: [{ skuNumber }] }] },
    }) as CheckoutSummary;
  const shown = order('1', '1816 N 49th Ave', 80);
  // The total fell from 80 to 65, which the customer's own change may cause, so nothing is
  // reported.
  expect(describeExternalChange(order('1', '1816 N 49th Ave', 65), shown)).toBe('');
  expect(describeExternalChange(order('1', '1402 Farnam St', 80), shown, true)).toBe('');
  expect(describeExternalChange(order('1', '1402 Farnam St', 80), shown)).toContain('where it goes');
  // The new address is excused by the flag, but the other SKU still counts.
  expect(describeExternalChange(order('2', '1402 Farnam St', 80), shown, true)).toContain('what it holds');

  // Another shipping method may split the items into more shipments.
  const inShipments = (...quantities: number[]) =>
    ({
      sth: { groups: quantities.map((quantity) => ({ items: [{ skuNumber: '1', quantity }] })) },
    }) as CheckoutSummary;
  // Quantities are added up per SKU: 1 + 2 equals 3 and is no change, while 1 + 1 leaves one item
  // missing.
  expect(describeExternalChange(inShipments(1, 2), inShipments(3))).toBe('');
  expect(describeExternalChange(inShipments(1, 1), inShipments(3))).toContain('what it holds');
});
