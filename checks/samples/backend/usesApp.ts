/*
 * Breaks `no-restricted-imports`, because the back end imports a function from the app.
 */
import { formatPrice } from '../src/core/formatters';

export const price = formatPrice;
