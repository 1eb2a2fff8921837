import type { BodyFonts } from './FontToken';

/** On Android, the light and the medium weight are separate font families. */
export const bodyFonts: BodyFonts = {
  'font-body-light': { fontFamily: 'sans-serif-light', fontWeight: '300' },
  'font-body-regular': { fontFamily: 'sans-serif', fontWeight: 'normal' },
  'font-body-medium': { fontFamily: 'sans-serif-medium', fontWeight: 'normal' },
  'font-body-bold': { fontFamily: 'sans-serif', fontWeight: '700' },
  'font-body-heavy': { fontFamily: 'sans-serif', fontWeight: '800' },
};
