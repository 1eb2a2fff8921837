import { createRecord } from '@/core/environment/createRecord';
import type { CheckoutAddress } from './addresses';

/** Where the parcels of an order go, and its bill. The fields of one that nobody has given yet are empty. */
export type OrderAddresses = Record<'shipping' | 'billing', CheckoutAddress>;

/**
 * The addresses that the customer has given the open order, while it may have those of a wallet. Kept until it has its own
 * again, as the app may end before.
 */
export const ownAddresses = createRecord<OrderAddresses>('ownAddresses');
