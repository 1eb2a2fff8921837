/*
 * Draws a stroked chevron with its tip at (9, 12).
 */
import { createIcon } from './createIcon';

export const ChevronLeft = createIcon('ChevronLeft', { lines: 'M15 6l-6 6 6 6' });
