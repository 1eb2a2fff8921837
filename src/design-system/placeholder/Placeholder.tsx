/*
 * Draws a filled box with centred text, in the current theme's colours. Width and height may be
 * responsive and are resolved on each render, while the corner radius is a plain number.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, Text, View } from 'react-native';
import { createStyles, useStyles } from '../theme/styles';
import { type Responsive, useResponsiveProps } from '../view/useResponsiveProps';

const sheet = createStyles((theme) => ({
  root: { alignItems: 'center', justifyContent: 'center', backgroundColor: theme['color-200'] },
  text: { ...theme['font-body-regular'], padding: theme['unit-2'], color: theme['color-700'] },
  '--inverted': { backgroundColor: theme['color-700'] },
  '--inverted-text': { color: theme['color-50'] },
}));

export interface PlaceholderProps {
  w?: Responsive<DimensionValue>;
  h?: Responsive<DimensionValue>;
  br?: number;
  inverted?: boolean;
  children?: ReactNode;
}

/** Takes the place of content while a layout is being designed. */
export function Placeholder({ w = 'auto', h = 50, br = 4, inverted, children }: PlaceholderProps) {
  const styles = useStyles(sheet);
  const { responsive } = useResponsiveProps();
  // The inverted styles come last in both arrays, because later entries override the colours of
  // `root` and `text`. Empty children, such as null or "", give way to the word "Content".
  return (
    <View
      style={[
        styles.root,
        { width: responsive(w), height: responsive(h), borderRadius: br },
        inverted && styles['--inverted'],
      ]}
    >
      <Text style={[styles.text, inverted && styles['--inverted-text']]}>{children || 'Content'}</Text>
    </View>
  );
}
