/*
 * Draws a stroked chevron with its tip at (12, 9).
 */
import { createIcon } from './createIcon';

export const ChevronUp = createIcon('ChevronUp', { lines: 'M6 15l6-6 6 6' });
