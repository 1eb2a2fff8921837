/*
 * Checks that the PayPal items add up to the expected amount, and that no list is returned when
 * they don't.
 */
import type { CartItem, FullCartData } from '@/features/cart/state/cartRecords';
import type { OrderTotals } from './checkoutRecords';
import { mapFullCartDataToPayPalLineItems } from './payPalItems';

/**
 * One unit costs 19.99 + 5.10 = 25.09 with its core charge, so two make 50.18, the cart total used
 * below.
 */
const item = { name: 'Battery', quantity: 2, unitPrice: 19.99, unitCorePrice: 5.1, imageUrl: 'a.png' };
const cart = (total: string, promotionSaving = 0) =>
  ({
    products: [{ items: [item as CartItem] }],
    promotionSaving,
    totalBeforeShippingAndTax: total,
  }) as FullCartData;
/**
 * Shipping of 0 must not produce an item of its own.
 */
const totals = (total: number) => ({ tax: 2.5, shipping: 0, total }) as OrderTotals;

// With tax the sum is 50.18 + 2.50 = 52.68. In the last case the total is 10 lower, no item
// explains the gap, and the result is undefined.
test.each([
  ['the cart', cart('50.18'), undefined, [['Battery', '25.09', 'debit']]],
  [
    'a cart with a promotion',
    cart('45.18', 5),
    undefined,
    [
      ['Battery', '25.09', 'debit'],
      ['Promotion', '5', 'credit'],
    ],
  ],
  [
    'a checkout with taxes',
    cart('50.18'),
    totals(52.68),
    [
      ['Battery', '25.09', 'debit'],
      ['Taxes', '2.5', 'debit'],
    ],
  ],
  ['a checkout with a gift card', cart('50.18'), totals(42.68), undefined],
])('line items for PayPal: %s', (_, cartData, checkoutData, expected) => {
  const items = mapFullCartDataToPayPalLineItems(cartData, checkoutData);
  expect(items?.map(({ name, unitAmount, kind }) => [name, unitAmount, kind])).toEqual(expected);
});
