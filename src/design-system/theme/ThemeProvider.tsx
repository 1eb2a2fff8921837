/*
 * Hands the colour mode and its tokens down through context, with the light theme where no
 * provider is around. Importing it also runs `./fonts`, which registers the fonts in a browser.
 */
import { createContext, type ReactNode, useContext, useMemo } from 'react';
import './fonts';
import { type ColorMode, getTheme, type Theme } from './theme';

interface ThemeContextValue {
  colorMode: ColorMode;
  theme: Theme;
}

export const ThemeContext = createContext<ThemeContextValue>({
  colorMode: 'light',
  theme: getTheme('light'),
});

interface ThemeProviderProps {
  colorMode?: ColorMode;
  children?: ReactNode;
}

export function ThemeProvider({ colorMode = 'light', children }: ThemeProviderProps) {
  // A new object at each render would make all consumers render again.
  const value = useMemo(() => ({ colorMode, theme: getTheme(colorMode) }), [colorMode]);
  return <ThemeContext value={value}>{children}</ThemeContext>;
}

/** Returns the same object until the mode changes. */
export const useTheme = () => useContext(ThemeContext);
