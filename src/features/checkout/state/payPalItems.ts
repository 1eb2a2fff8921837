import { roundToCents } from '@/core/formatters';
import { type FullCartData, getAllLines } from '@/features/cart/state/cartRecords';
import type { PayPalLineItem } from '@/platform/vendors/braintree';
import type { OrderTotals } from './checkoutRecords';

const toText = (amount: number) => String(roundToCents(amount));

const toItem = (name: string, kind: PayPalLineItem['kind'], amount?: number): PayPalLineItem[] =>
  amount ? [{ name, quantity: '1', unitAmount: toText(amount), kind }] : [];

/**
 * The items that PayPal lists above the amount. `totals` are only known at checkout. Undefined if the items don't add
 * up to the amount, as with a gift card, because PayPal would refuse them.
 */
export function mapFullCartDataToPayPalLineItems(
  cart: FullCartData,
  totals?: OrderTotals,
): PayPalLineItem[] | undefined {
  const products = getAllLines(cart).map(
    ({ name, quantity, unitPrice, unitCorePrice, imageUrl }): PayPalLineItem => ({
      name,
      quantity: String(quantity),
      unitAmount: toText(unitPrice + unitCorePrice),
      imageURL: imageUrl,
      kind: 'debit',
    }),
  );
  const items = [
    ...products,
    ...toItem('Taxes', 'debit', totals?.tax),
    ...toItem('Shipping', 'debit', totals?.shipping),
    ...toItem('Promotion', 'credit', cart.promotionSaving),
  ];
  const sum = items.reduce(
    (total, { kind, unitAmount, quantity }) =>
      total + Number(unitAmount) * Number(quantity) * (kind === 'debit' ? 1 : -1),
    0,
  );
  const expected = totals ? totals.total : Number(cart.totalBeforeShippingAndTax);
  return sum.toFixed(2) === expected.toFixed(2) ? items : undefined;
}
