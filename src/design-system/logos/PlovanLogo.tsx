/*
 * Puts a white prompt on a dark plate, 31 by 28, left of a word 24 high.
 */
import { beside, plate, shape, word } from './compose';
import { createLogo } from './createLogo';

/** A till's screen with its prompt. */
const screen = plate(shape('M0 0h4l6 6-6 6H0l6-6zM11 9.5h8V12h-8z', 19, 12, '#FFFFFF'), [6, 8], '#202124');

export const PlovanLogo = createLogo('PlovanLogo', () => beside(8, screen, word('PLOVAN', 24, '#202124')));
