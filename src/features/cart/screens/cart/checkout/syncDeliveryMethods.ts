import { getState } from '@/core/store/storeAccess';
import { FulfillmentGroup } from '@/features/fulfillment/state/fulfillmentRecords';
import { getCartItems } from '../../../api/getCartItems';
import { changeOrderType, describeLine } from '../../../api/lineApi';
import { type CartItem, getAllLines } from '../../../state/cartRecords';
import { changeLine } from '../../../state/lineChanges';

/** The chosen method has too little stock by now, so the cart shows a slower one. */
const wasReplaced = ({ selectedMethod: method }: CartItem) =>
  method?.groupTypeId === FulfillmentGroup.ONLINEORDER && !method.selected;

/**
 * Sends the delivery methods that the cart shows. The back end still has the chosen ones, and would reject the
 * checkout.
 */
export async function syncDeliveryMethods(): Promise<void> {
  const lines = getAllLines(getState().cart.fullCartData).filter(wasReplaced);
  if (lines.length === 0) return;
  for (const item of lines) {
    const { quantity, selectedMethod } = item;
    const change = { ...describeLine(item), quantity, fulfillmentTypeId: selectedMethod!.fulfillmentTypeId };
    // If a change fails, the check before checkout reports the line.
    await changeLine(item.skuNumber, () => changeOrderType(change));
  }
  await getCartItems();
}
