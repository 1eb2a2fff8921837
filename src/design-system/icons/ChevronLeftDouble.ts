/*
 * Draws two stroked chevrons with their tips at x 6 and 13.
 */
import { createIcon } from './createIcon';

export const ChevronLeftDouble = createIcon('ChevronLeftDouble', {
  lines: 'M11.5 6.5L6 12l5.5 5.5M18.5 6.5L13 12l5.5 5.5',
});
