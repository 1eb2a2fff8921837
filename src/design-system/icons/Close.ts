/*
 * Draws a cross from two diagonal strokes that meet at (12, 12).
 */
import { createIcon } from './createIcon';

export const Close = createIcon('Close', { lines: 'M5.5 5.5l13 13M18.5 5.5l-13 13' });
