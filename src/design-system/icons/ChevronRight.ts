/*
 * Draws a stroked chevron with its tip at (15, 12).
 */
import { createIcon } from './createIcon';

export const ChevronRight = createIcon('ChevronRight', { lines: 'M9 6l6 6-6 6' });
