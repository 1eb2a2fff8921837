import { beside, plate, shape, word } from './compose';
import { createLogo } from './createLogo';

/** A line like that of a heart monitor. */
const trace = shape(
  'M0 12.5h6.2L10.6 0h4.2l5.4 18.6 3.2-6.1H32v4h-6.2L20.9 26h-3.6L12.6 9.4 9.1 16.5H0z',
  32,
  26,
  '#015FCC',
);

export const CorridaLogo = createLogo('CorridaLogo', () => beside(8, trace, word('CORRIDA', 24, '#202124')));

/** A terminal's screen with its prompt. */
const screen = plate(shape('M0 0h4l6 6-6 6H0l6-6zM11 9.5h8V12h-8z', 19, 12, '#FFFFFF'), [6, 8], '#202124');

export const PlovanLogo = createLogo('PlovanLogo', () => beside(8, screen, word('PLOVAN', 24, '#202124')));

/** For receipts and simple screens: one colour, no mark. */
export const PlovanLofiLogo = createLogo('PlovanLofiLogo', () => word('PLOVAN', 24, 'currentColor'));

export const TavrinLogo = createLogo('TavrinLogo', () =>
  plate(word('TAVRIN', 20, '#FFFFFF'), [14, 8], '#1F7400', 18),
);
