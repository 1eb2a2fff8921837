import { invalidateCartReads } from '@/features/cart/api/cartRequests';
import { getCartItems } from '@/features/cart/api/getCartItems';
import { showAlert } from '@/platform/alert';
import { pollOrderOutcome, type PlacedOrder } from '../../api/getOrderOutcome';
import { forgetOwnAddresses } from '../../api/orderAddresses';

export const OUTCOME_UNKNOWN =
  'We couldn’t find out whether your order was placed. Please look for an email from us, or try again: you won’t pay twice.';
const ORDER_NOT_PLACED = 'Your order wasn’t placed. Please check your cart, and try again.';

/**
 * Tells customers who left the checkout before the answer whether their order was placed. Without this, they might
 * order twice. `onPlaced` replaces the alert for a placed order.
 */
export async function showPendingOrderOutcome(onPlaced?: (placed: PlacedOrder) => void): Promise<void> {
  const result = await pollOrderOutcome();
  if (!result) return;
  const { outcome, placed } = result;
  if (!placed) return showAlert('Kestrova', outcome === 'unknown' ? OUTCOME_UNKNOWN : ORDER_NOT_PLACED);
  if (onPlaced) return onPlaced(placed);
  void forgetOwnAddresses();
  invalidateCartReads();
  void getCartItems();
  const orderNumber = placed.orderIds.join(' & ');
  showAlert('Kestrova', `Your order ${orderNumber} was placed. We’re sending you an email about it.`);
}
