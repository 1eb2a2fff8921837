/*
 * Draws a plus from two strokes that cross at (12, 12).
 */
import { createIcon } from './createIcon';

export const Add = createIcon('Add', { lines: 'M12 4.5v15M4.5 12h15' });
