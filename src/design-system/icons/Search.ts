/*
 * Strokes a lens of radius 6.25 and a handle from its rim.
 */
import { createIcon } from './createIcon';

export const Search = createIcon('Search', {
  lines: 'M10 16.25a6.25 6.25 0 1 0 0-12.5 6.25 6.25 0 0 0 0 12.5M14.4 14.4l6.1 6.1',
});
