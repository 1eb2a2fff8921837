import type { BodyFonts } from './FontToken';

/** With Android's family names, a browser would use a serif font. Its one system font has all weights. */
export const bodyFonts: BodyFonts = {
  'font-body-light': { fontFamily: 'System', fontWeight: '300' },
  'font-body-regular': { fontFamily: 'System', fontWeight: 'normal' },
  'font-body-medium': { fontFamily: 'System', fontWeight: '500' },
  'font-body-bold': { fontFamily: 'System', fontWeight: '700' },
  'font-body-heavy': { fontFamily: 'System', fontWeight: '800' },
};
