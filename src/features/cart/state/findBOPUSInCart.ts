import { FulfillmentGroup } from '@/features/fulfillment/state/fulfillmentRecords';
import { type FullCartData, getAllLines } from './cartRecords';

/** Whether everything in the cart is picked up at the store. */
export const findBOPUSInCart = (cart?: Pick<FullCartData, 'products'> | null): boolean =>
  !!cart &&
  getAllLines(cart).every(
    ({ selectedMethod }) => selectedMethod?.groupTypeId === FulfillmentGroup.STOREORDER,
  );
