import { createRecord } from '@/core/environment/createRecord';
import type { CheckoutAddress } from './checkoutRecords';

export type OrderAddresses = Record<'shipping' | 'billing', CheckoutAddress>;

/**
 * What the order's addresses were before a wallet gave it others, and these. Kept until the order has its own again, as the
 * app may end before.
 */
export const walletVisit = createRecord<{ before: OrderAddresses; ofWallet: OrderAddresses }>('walletVisit');
