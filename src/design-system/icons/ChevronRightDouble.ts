/*
 * Draws two stroked chevrons with their tips at x 18 and 11.
 */
import { createIcon } from './createIcon';

export const ChevronRightDouble = createIcon('ChevronRightDouble', {
  lines: 'M12.5 6.5L18 12l-5.5 5.5M5.5 6.5L11 12l-5.5 5.5',
});
