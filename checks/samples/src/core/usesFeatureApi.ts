/*
 * Breaks `no-restricted-imports`, because core code imports from a feature.
 */
import { addToCart } from '@/features/cart/api/addToCart';

export const add = addToCart;
