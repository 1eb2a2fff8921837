import { word } from './compose';
import { createLogo } from './createLogo';

/** For receipts and simple screens: one colour, no mark. */
export const PlovanLofiLogo = createLogo('PlovanLofiLogo', () => word('PLOVAN', 24, 'currentColor'));
