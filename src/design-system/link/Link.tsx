/*
 * Gives a link its look and leaves the press, the address and the rendering to Actionable. Layout
 * and text styles travel together in one list, which Actionable splits when the link stands
 * outside a text.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { createStyles, useStyles } from '../theme/styles';
import { Actionable, type ActionableProps } from './Actionable';

export interface LinkProps extends ActionableProps {
  variant?: 'underline' | 'plain';
  /** By default, the link has the font size of the text around it. */
  size?: 'small' | 'large' | 'inherit';
}

export function Link({ variant = 'underline', size = 'inherit', style, attributes, ...action }: LinkProps) {
  const styles = useStyles(sheet);
  // Later entries win, so the disabled colour replaces the normal one and the caller's style
  // overrides both. "inherit" adds no font size, as any size set here would override that of the
  // surrounding text.
  const linkStyle: StyleProp<TextStyle> = [
    styles.root,
    action.disabled && styles['--disabled'],
    variant === 'underline' && styles['--variant-underline'],
    size !== 'inherit' && styles[`--size-${size}`],
    style,
  ];
  // The caller's attributes come last, so they can replace the test ID.
  return <Actionable {...action} style={linkStyle} attributes={{ testID: 'qz-link', ...attributes }} />;
}

Link.displayName = 'Link';

const sheet = createStyles((theme) => ({
  root: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    color: theme['color-foreground'],
    textDecorationColor: theme['color-foreground'],
  },
  '--disabled': { color: theme['color-on-disabled'], textDecorationColor: theme['color-on-disabled'] },
  '--variant-underline': { textDecorationLine: 'underline' },
  '--size-small': { fontSize: theme['font-size-087'] },
  '--size-large': { fontSize: theme['font-size-100'] },
}));
