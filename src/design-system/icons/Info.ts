/*
 * Draws the letter i from a filled dot and a stroked stem.
 */
import { createIcon } from './createIcon';

export const Info = createIcon('Info', {
  lines: 'M12 10.25v9.25',
  shape: 'M10.25 6a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0-3.5 0',
});
