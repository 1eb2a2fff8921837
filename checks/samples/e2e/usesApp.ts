/*
 * Breaks `no-restricted-imports`, because an end-to-end file imports from the app.
 */
import { formatPrice } from '@/core/formatters';

export const price = formatPrice;
