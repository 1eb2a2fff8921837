/*
 * Types the pair of text styles that selects a font, and the five body weights each platform's
 * table must supply.
 */
import type { TextStyle } from 'react-native';

export type FontToken = Required<Pick<TextStyle, 'fontFamily' | 'fontWeight'>>;

export interface BodyFonts {
  'font-body-light': FontToken;
  'font-body-regular': FontToken;
  'font-body-medium': FontToken;
  'font-body-bold': FontToken;
  'font-body-heavy': FontToken;
}
