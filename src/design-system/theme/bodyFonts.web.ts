import type { BodyFonts } from './FontToken';

/** A browser would draw a serif face for Android's family names; it knows one system family with its weights. */
export const bodyFonts: BodyFonts = {
  'font-body-light': { fontFamily: 'System', fontWeight: '300' },
  'font-body-regular': { fontFamily: 'System', fontWeight: 'normal' },
  'font-body-medium': { fontFamily: 'System', fontWeight: '500' },
  'font-body-bold': { fontFamily: 'System', fontWeight: '700' },
  'font-body-heavy': { fontFamily: 'System', fontWeight: '800' },
};
