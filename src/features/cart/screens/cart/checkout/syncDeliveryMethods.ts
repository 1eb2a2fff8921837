import { getState } from '@/core/store/storeAccess';
import { FulfillmentGroup } from '@/features/fulfillment/state/fulfillmentRecords';
import { getCartItems } from '../../../api/getCartItems';
import { changeOrderType, describeLine } from '../../../api/lineApi';
import { type CartItem, getAllLines } from '../../../state/cartRecords';
import { changeLine } from '../../../state/lineChanges';

/** The way that was chosen has too few left by now, so the cart shows a slower one. */
const isSlower = ({ selectedMethod: method }: CartItem) =>
  method?.groupTypeId === FulfillmentGroup.ONLINEORDER && !method.selected;

/** Has each line come as the cart shows it. The back end would else refuse it for the way that was chosen first. */
export async function syncDeliveryMethods(): Promise<void> {
  const lines = getAllLines(getState().cart.fullCartData).filter(isSlower);
  if (lines.length === 0) return;
  for (const item of lines) {
    const { quantity, selectedMethod } = item;
    const change = { ...describeLine(item), quantity, fulfillmentTypeId: selectedMethod!.fulfillmentTypeId };
    // Whether that has worked, the check of the cart tells.
    await changeLine(item.skuNumber, () => changeOrderType(change));
  }
  await getCartItems();
}
