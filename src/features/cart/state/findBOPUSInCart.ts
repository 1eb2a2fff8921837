import { FulfillmentGroup } from '@/features/fulfillment/state/fulfillmentRecords';
import type { FullCartData } from './cartRecords';

/** Whether the customer picks everything up. */
export const findBOPUSInCart = (cart?: Pick<FullCartData, 'products'> | null): boolean =>
  !!cart?.products.every(({ items }) =>
    items.every(({ selectedMethod }) => selectedMethod?.groupTypeId === FulfillmentGroup.STOREORDER),
  );
