import { FulfillmentGroup } from '@/features/fulfillment/state/fulfillmentRecords';
import { type FullCartData, getAllLines } from './cartRecords';

/** Whether the customer picks everything up. */
export const findBOPUSInCart = (cart?: Pick<FullCartData, 'products'> | null): boolean =>
  !!cart &&
  getAllLines(cart).every(
    ({ selectedMethod }) => selectedMethod?.groupTypeId === FulfillmentGroup.STOREORDER,
  );
