import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { OrderDetails } from './orderRecords';

/** Something that was bought in a store and not taken back, of which the till's receipt is known. */
export const isStorePurchaseWithReceipt = (order: OrderDetails): boolean =>
  order.orderType === OrderCategory.IN_STORE_PURCHASE &&
  order.orderStatus !== 'RETURN' &&
  !!(order.storeNumber && order.transactionDate && order.transactionNumber);
