import { useMemo } from 'react';
import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import type { Theme } from './theme';
import { useTheme } from './ThemeProvider';

type NamedStyles<Name extends PropertyKey> = Record<Name, ViewStyle | TextStyle | ImageStyle>;

/**
 * Marks a component's one style sheet: a function of the theme, made when the module is loaded.
 * A base entry is named after its element, a modifier "--" + prop + "-" + value, or "--" + state.
 */
export const createStyles = <Styles extends NamedStyles<keyof Styles>>(sheet: (theme: Theme) => Styles) =>
  sheet;

/** The sheet's styles in the current theme, worked out once until the theme changes. */
export function useStyles<Styles>(sheet: (theme: Theme) => Styles): Styles {
  const { theme } = useTheme();
  return useMemo(() => sheet(theme), [sheet, theme]);
}
