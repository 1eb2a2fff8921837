/*
 * Draws white letters on a green plate 36 high, so the radius of 18 makes its ends half circles.
 */
import { plate, word } from './compose';
import { createLogo } from './createLogo';

export const TavrinLogo = createLogo('TavrinLogo', () =>
  plate(word('TAVRIN', 20, '#FFFFFF'), [14, 8], '#1F7400', 18),
);
