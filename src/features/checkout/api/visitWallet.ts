import { whenClosed } from '@/navigation/whenClosed';
import { enterWallet, leaveWallet } from './ownAddress';

/** Until the checkout closes, the order may have a wallet's addresses. To be called before anybody can type others. */
export function visitWallet(...orders: Parameters<typeof enterWallet>): void {
  void enterWallet(...orders);
  whenClosed('CheckoutModal', () => void leaveWallet());
}
