import { addToCart } from '@/features/cart/api/cartApi';

export const add = addToCart;
