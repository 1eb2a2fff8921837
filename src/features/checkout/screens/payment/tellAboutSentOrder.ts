import { getCartItems } from '@/features/cart/api/cartApi';
import { overtakeCartReads } from '@/features/cart/api/cartTurns';
import { showAlert } from '@/platform/alert';
import { followSentOrder } from '../../api/findOutAboutOrder';
import { forgetOwnAddresses } from '../../api/ownAddress';

export const NOBODY_KNOWS =
  'We couldn’t find out whether your order was placed. Please look for an email from us, or try again: you won’t pay twice.';
const NOT_PLACED = 'Your order wasn’t placed. Please check your cart, and try again.';

/**
 * Tells whoever has left before the answer what has become of their order: they would find an empty cart and wonder, or
 * a full one and order twice.
 */
export async function tellAboutSentOrder(thank?: (email: string) => void): Promise<void> {
  const sent = await followSentOrder();
  if (!sent) return;
  const { order, outcome } = sent;
  if (outcome !== 'placed') return showAlert('Kestrova', outcome === 'unknown' ? NOBODY_KNOWS : NOT_PLACED);
  if (thank) return thank(order.email);
  void forgetOwnAddresses();
  overtakeCartReads();
  void getCartItems();
  const orderNumber = order.orderIds.join(' & ');
  showAlert('Kestrova', `Your order ${orderNumber} was placed. We’re sending you an email about it.`);
}
