import { createStoredValue } from '@/core/environment/createStoredValue';
import type { CheckoutAddress } from './addresses';

/** An address that wasn't given yet has empty fields. */
export type OrderAddresses = Record<'shipping' | 'billing', CheckoutAddress>;

/**
 * The customer's own addresses while the order has those of a wallet. They are stored, because the app may be killed
 * before the order gets them back.
 */
export const ownAddresses = createStoredValue<OrderAddresses>('ownAddresses');
