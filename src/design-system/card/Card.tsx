/*
 * Draws a bordered column with a shadow around its children, centred across. The size props are
 * resolved by `responsive`, turned into styles by `getSizingStyles`, and placed between the card's
 * own look and the caller's `style`. A width in `style` therefore wins over the `width` prop.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import { type Responsive, useResponsiveProps } from '../view/useResponsiveProps';
import { getSizingStyles } from '../view/viewStyles';

interface CardProps {
  width?: Responsive<DimensionValue>;
  height?: Responsive<DimensionValue>;
  maxWidth?: Responsive<DimensionValue>;
  maxHeight?: Responsive<DimensionValue>;
  style?: StyleProp<ViewStyle>;
  /**
   * Spread before `style` is set, so a style in here has no effect. Use the `style` prop for that.
   */
  attributes?: ViewProps;
  children?: ReactNode;
}

export function Card({ width, height, maxWidth, maxHeight, style, attributes = {}, children }: CardProps) {
  const styles = useStyles(sheet);
  const { responsive } = useResponsiveProps();
  // `responsive` comes first, because it turns a `Responsive` prop into the value to use now.
  const sizing = getSizingStyles({
    width: responsive(width),
    height: responsive(height),
    maxWidth: responsive(maxWidth),
    maxHeight: responsive(maxHeight),
  });
  return (
    <View testID="qz-card" {...toAria(attributes)} style={[styles.root, sizing, style]}>
      {children}
    </View>
  );
}

/**
 * The shadow is spread last, so a key that it shares with the lines above would win.
 */
const sheet = createStyles((theme) => ({
  root: {
    flexDirection: 'column',
    alignItems: 'center',
    backgroundColor: theme['color-50'],
    borderWidth: 1,
    borderStyle: 'solid',
    borderColor: theme['color-200'],
    borderRadius: theme['radius-small'],
    paddingHorizontal: theme['unit-2'],
    paddingVertical: theme['unit-4'],
    ...theme['shadow-2dp'],
  },
}));
