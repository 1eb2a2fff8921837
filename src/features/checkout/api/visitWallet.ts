import type { FullCartData } from '@/features/cart/state/cartRecords';
import { whenClosed } from '@/navigation/whenClosed';
import { enterWallet, leaveWallet } from './ownAddress';

/** Until the checkout closes, the order may have a wallet's addresses. To be called before anybody can type others. */
export function visitWallet(cartBefore: FullCartData): void {
  void enterWallet(cartBefore);
  whenClosed('CheckoutModal', () => void leaveWallet());
}
