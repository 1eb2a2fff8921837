import type { CheckoutItem } from '@/features/checkout/state/checkoutRecords';

/** Parts whose warning names the chemical. */
export const prop65SKUs: ReadonlySet<string> = new Set(['751678', '480319', '547881', '480327', '1227957']);

type WarnedItem = Pick<CheckoutItem, 'prop65' | 'skuNumber'>;

/** Whether items that go to California need its warning, and whether that names the chemical. */
export const getProp65Info = (items: readonly WarnedItem[], showProp65: boolean) => ({
  hasProp65: showProp65 && items.some(({ prop65 }) => prop65),
  isSpecialMessage: items.some(({ skuNumber }) => prop65SKUs.has(skuNumber)),
});
