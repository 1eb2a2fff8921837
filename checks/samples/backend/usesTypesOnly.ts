/*
 * Breaks no rule, because the import disappears with the types.
 */
import type { Price } from '../src/core/formatters';

export const price: Price = 1;
