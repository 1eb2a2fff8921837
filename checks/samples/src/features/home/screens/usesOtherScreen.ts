/*
 * Breaks `no-restricted-imports` through the alias of another feature's screen.
 */
import { CartScreen } from '@/features/cart/screens/CartScreen/CartScreen';

export const screen = CartScreen;
