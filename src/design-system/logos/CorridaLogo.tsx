/*
 * Builds a logo component from a drawn trace with the brand's name in dark letters beside it.
 */
import { beside, shape, word } from './compose';
import { createLogo } from './createLogo';

/** The trace of a healthy engine. */
const trace = shape(
  'M0 12.5h6.2L10.6 0h4.2l5.4 18.6 3.2-6.1H32v4h-6.2L20.9 26h-3.6L12.6 9.4 9.1 16.5H0z',
  32,
  26,
  '#015FCC',
);

export const CorridaLogo = createLogo('CorridaLogo', () => beside(8, trace, word('CORRIDA', 24, '#202124')));
