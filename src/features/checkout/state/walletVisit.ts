import { createRecord } from '@/core/environment/createRecord';
import type { CheckoutAddress } from './checkoutRecords';

export type OrderAddresses = Record<'shipping' | 'billing', CheckoutAddress>;

/** What the order's addresses were before a wallet gave it others, and these. */
export interface WalletVisit {
  before: OrderAddresses;
  /** Missing where the cart couldn't be read: then the wallet may have given all that the order has. */
  ofWallet?: OrderAddresses;
}

/** Kept until the order has its own addresses again, as the app may end before. */
export const walletVisit = createRecord<WalletVisit>('walletVisit');
