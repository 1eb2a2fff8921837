/*
 * Builds the light and the dark theme as two constant objects. Each joins the shared tokens, the
 * colour roles filled from its palette, and the shadows. The types of the design system's props
 * are derived from the token names, so a new token extends them too. `getTheme` picks one of the
 * two objects, and the style sheets are cached by that object.
 */
import type { ViewStyle } from 'react-native';
import { bodyFonts } from './bodyFonts';
import type { FontToken } from './FontToken';
import { darkPalette, lightPalette } from './palettes';

/**
 * Small elevations have their own values, as the formula below would give 1 a height of 0.
 */
const offsets: Record<number, { height: number; radius: number }> = {
  1: { height: 0.25, radius: 0.75 },
  2: { height: 0.75, radius: 1.5 },
};

/**
 * Above 2, the height is one less than the elevation and the radius equals it: 4 gives height 3
 * and radius 4. At 0 the style is empty.
 */
export function createShadow(elevation: number): ViewStyle {
  if (elevation === 0) return {};
  const { height, radius } = offsets[elevation] ?? { height: elevation - 1, radius: elevation };
  return {
    elevation,
    shadowColor: '#000',
    shadowOffset: { width: 0, height },
    shadowOpacity: 0.24,
    shadowRadius: radius,
  };
}

/**
 * The family names have to match those registered in `fonts.web.ts` and embedded by app.json.
 * `satisfies` checks the entries but keeps their exact names, from which `FontWeight` is derived.
 */
const headlineFonts = {
  'font-headline-light': { fontFamily: 'KestrovaCondensed', fontWeight: '300' },
  'font-headline-regular': { fontFamily: 'KestrovaCondensed', fontWeight: '400' },
  'font-headline-medium': { fontFamily: 'KestrovaCondensedMedium', fontWeight: '500' },
  'font-headline-bold': { fontFamily: 'KestrovaCondensedHeavy', fontWeight: '700' },
  'font-headline-heavy': { fontFamily: 'KestrovaCondensedHeavy', fontWeight: '800' },
} satisfies Record<string, FontToken>;

/** The tokens that both modes share. */
export const common = {
  ...bodyFonts,
  ...headlineFonts,

  // Named after the size in units of 16: 0.875 × 16 = 14.
  'font-size-062': 10,
  'font-size-075': 12,
  'font-size-087': 14,
  'font-size-100': 16,
  'font-size-112': 18,
  'font-size-125': 20,
  'font-size-137': 22,
  'font-size-150': 24,
  'font-size-175': 28,
  'font-size-200': 32,
  'font-size-225': 36,
  'font-size-250': 40,
  'font-size-275': 44,
  'font-size-300': 48,
  'font-size-350': 56,

  'unit-1': 4,
  'unit-2': 8,
  'unit-3': 12,
  'unit-4': 16,
  'unit-4-5': 18,
  'unit-5': 20,
  'unit-6': 24,
  'unit-7': 28,
  'unit-8': 32,
  'unit-9': 36,
  'unit-10': 40,
  'unit-11': 44,
  'unit-12': 48,
  'unit-13': 52,
  'unit-14': 56,
  'unit-15': 60,
  'unit-16': 64,
  'unit-17': 68,
  'unit-18': 72,
  'unit-19': 76,
  'unit-20': 80,

  'radius-small': 4,
  'duration-fast': 150,
  'duration-medium': 250,
  'duration-slow': 300,
  'opacity-disabled': 0.38,
};

/**
 * Both palettes have the same names for a role to read, so one mapping serves both modes:
 * "color-foreground" is grey 700, almost black in light mode and white in dark mode. The text on
 * the accent uses the static white instead, because grey 50 turns almost black in dark mode.
 */
const createColors = (palette: typeof lightPalette | typeof darkPalette) => ({
  'color-primary': palette['color-gray-700'],
  'color-on-primary': palette['color-gray-50'],
  'color-secondary': palette['color-gray-50'],
  'color-on-secondary': palette['color-gray-700'],
  'color-accent': palette['color-orange-500'],
  'color-on-accent': palette['gray-50-static'],
  'color-disabled': palette['color-gray-200'],
  'color-on-disabled': palette['color-gray-500'],
  'color-error': palette['color-red-200'],
  'color-success': palette['color-green-300'],
  'color-warning': palette['color-yellow-100'],
  'color-focus': palette['color-blue-700'],
  'color-700': palette['color-gray-700'],
  'color-600': palette['color-gray-600'],
  'color-500': palette['color-gray-500'],
  'color-400': palette['color-gray-400'],
  'color-300': palette['color-gray-300'],
  'color-200': palette['color-gray-200'],
  'color-100': palette['color-gray-100'],
  'color-50': palette['color-gray-50'],
  'color-blue-300': palette['color-blue-300'],
  'color-red-100': palette['color-red-100'],
  'color-green-300': palette['color-green-300'],
  'color-yellow-100': palette['color-yellow-100'],
  'color-orange-100': palette['color-orange-100'],
  'color-background': palette['color-gray-50'],
  'color-foreground': palette['color-gray-700'],
  'color-ripple': palette['dark-static'],
  'color-modal-overlay': palette['color-shadow-400'],
});

const shadows = {
  'shadow-2dp': createShadow(2),
  'shadow-4dp': createShadow(4),
  'shadow-8dp': createShadow(8),
};

export const light = { ...common, ...createColors(lightPalette), ...shadows };
/**
 * The annotation makes a token that is missing in dark mode a compile error.
 */
export const dark: typeof light = { ...common, ...createColors(darkPalette), ...shadows };

export type Theme = typeof light;

/**
 * Keeps the keys that start with the prefix and cuts it off: with "font-size-", the key
 * "font-size-087" becomes "087", and "unit-2" is dropped.
 */
type Suffix<Prefix extends string> = keyof {
  [Key in keyof Theme as Key extends `${Prefix}${infer Name}` ? Name : never]: true;
};

/** The name of a theme colour without its "color-" prefix. Every colour prop of the design system accepts one. */
export type ColorRole = Suffix<'color-'>;
/** The name of a font size of the theme without its "font-size-" prefix. */
export type FontSize = Suffix<'font-size-'>;
/**
 * The body fonts have the same five weight names, so each weight works with both families.
 */
export type FontWeight = Suffix<'font-headline-'>;
export type FontFamily = 'body' | 'headline';
export type ColorMode = 'light' | 'dark';

/**
 * Any value other than "dark" gives the light theme. Returning the same object each time matters:
 * `createStyles` would build a new sheet for every new one.
 */
export const getTheme = (colorMode: ColorMode): Theme => (colorMode === 'dark' ? dark : light);
