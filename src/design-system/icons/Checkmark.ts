/*
 * Draws a tick as one open stroke that turns at (9.25, 17.75).
 */
import { createIcon } from './createIcon';

export const Checkmark = createIcon('Checkmark', { lines: 'M4 12.5l5.25 5.25L20 7' });
