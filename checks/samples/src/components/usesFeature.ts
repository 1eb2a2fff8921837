/*
 * Breaks `no-restricted-imports`, because a shared component imports from a feature.
 */
import { CartLine } from '@/features/cart/components/CartLine';

export const line = CartLine;
