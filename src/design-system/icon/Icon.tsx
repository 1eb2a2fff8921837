/*
 * Works out the side and colour of an icon from the theme and passes them to the drawing in `svg`,
 * which does the rendering. Width and height get the same value, so the icon's box is square
 * unless `style` changes it.
 */
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import type { ColorRole } from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { type Responsive, useResponsiveProps } from '../view/useResponsiveProps';
import type { DrawingComponent } from './Drawing';

/**
 * Comes after the caller's `style`, so this `alignSelf` wins while the icon fills its container.
 */
const sheet = createStyles(() => ({ '--auto': { alignSelf: 'flex-start' } }));

export interface IconProps {
  /** An icon of the set, or another drawing with the same props. */
  svg: DrawingComponent;
  /** In units of 4. */
  size?: Responsive<number>;
  color?: ColorRole | '';
  /** Makes the icon fill its container. */
  autoWidth?: Responsive<boolean>;
  /**
   * Announced only when `attributes` sets `aria-hidden` to false, as icons are hidden by default.
   */
  title?: string;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

export function Icon({
  svg: Svg,
  size = 6,
  color = 'on-secondary',
  autoWidth,
  title,
  style,
  attributes,
}: IconProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const { responsive } = useResponsiveProps();
  const fills = responsive(autoWidth) === true;
  // Size 6 with a unit of 4 gives 24. A filling icon ignores `size`.
  const side = fills ? '100%' : responsive(size) * theme['unit-1'];
  return (
    <Svg
      testID="qz-icon"
      {...(attributes && toAria(attributes))}
      aria-hidden={attributes?.['aria-hidden'] ?? true}
      style={fills ? [style, styles['--auto']] : style}
      width={side}
      height={side}
      focusable={false}
      title={title}
      color={color ? theme[`color-${color}`] : undefined}
    />
  );
}
