/*
 * Draws a stroked arc that ends in a filled arrowhead.
 */
import { createIcon } from './createIcon';

export const KvRefresh = createIcon('KvRefresh', {
  lines: 'M18.5 15.2A7.25 7.25 0 1 1 17.2 6.9',
  shape: 'M20.5 3.5v7.25h-7.25z',
});
