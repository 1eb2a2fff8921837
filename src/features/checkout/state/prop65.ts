import { prop65SKUs } from '@/features/product-details/components/about/prop65SKUs';
import type { CheckoutItem } from './checkoutRecords';

type WarnedItem = Pick<CheckoutItem, 'prop65' | 'skuNumber'>;

/** Whether items that go to California need its warning, and whether that names the chemical. */
export const getProp65Info = (items: readonly WarnedItem[], showProp65: boolean) => ({
  hasProp65: showProp65 && items.some(({ prop65 }) => prop65),
  isSpecialMessage: items.some(({ skuNumber }) => prop65SKUs.has(skuNumber)),
});
