/*
 * Strokes a flat orbit that is open at the bottom, and fills an arrowhead there.
 */
import { createIcon } from './createIcon';

export const Svg360Image = createIcon('Svg360Image', {
  lines:
    'M8.5 15.6C5.4 15 3.25 13.6 3.25 12c0-2.35 3.9-4.25 8.75-4.25S20.75 9.65 20.75 12c0 1.75-2.15 3.25-5.25 3.9',
  shape: 'M8.5 11.2v9L13.2 15.7z',
});
