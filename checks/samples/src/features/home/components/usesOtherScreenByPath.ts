/*
 * Breaks `no-restricted-imports` through a relative path to another feature's screen.
 */
import { CartScreen } from '../../cart/screens/CartScreen/CartScreen';

export const screen = CartScreen;
