import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Theme } from './theme';
import { useTheme } from './ThemeProvider';

type NamedStyles<Name extends PropertyKey> = Record<Name, ViewStyle | TextStyle | ImageStyle>;

/**
 * Creates a component's style sheet once for each theme. A base style has the name of its element. A modifier is named
 * "--" + prop + "-" + value, or "--" + state.
 */
export function createStyles<Styles extends NamedStyles<keyof Styles>>(sheet: (theme: Theme) => Styles) {
  const stylesByTheme = new Map<Theme, Styles>();
  return (theme: Theme): Styles => {
    const styles = stylesByTheme.get(theme) ?? StyleSheet.create<Styles>(sheet(theme));
    stylesByTheme.set(theme, styles);
    return styles;
  };
}

/** The sheet's styles in the current theme. */
export const useStyles = <Styles>(sheet: (theme: Theme) => Styles): Styles => sheet(useTheme().theme);
