import { type ReactNode, useMemo } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  View as PlatformView,
  type ViewProps as PlatformViewProps,
  type ViewStyle,
} from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createVariants, mergeStyles } from '../theme/variants';
import { type ColorMode, type ColorRole, getTheme, type Theme } from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { arrangeChildren } from './arrangeChildren';
import {
  type BorderRadius,
  getBorderRadius,
  getPaddingStyles,
  getSizingStyles,
  type Padding,
} from './viewStyles';
import { StylingFromParentContext, type TextAlign, type TextColorRole } from './StylingFromParentContext';
import { type Responsive, useResponsiveProps } from './useResponsiveProps';
import { ViewItem } from './ViewItem';

const sheet = (theme: Theme) =>
  ({
    '--flex': { flex: 1, flexDirection: 'column', justifyContent: 'flex-start' },
    '--align-center': { alignItems: 'center' },
    '--align-start': { alignItems: 'flex-start' },
    '--align-end': { alignItems: 'flex-end' },
    '--align-stretch': { alignItems: 'stretch' },
    '--align-baseline': { alignItems: 'baseline' },
    '--justify-center': { justifyContent: 'center' },
    '--justify-start': { justifyContent: 'flex-start' },
    '--justify-end': { justifyContent: 'flex-end' },
    '--shadow-small': theme['shadow-2dp'],
    '--shadow-medium': theme['shadow-4dp'],
    '--shadow-large': theme['shadow-8dp'],
    '--bleed': { borderLeftWidth: 0, borderRightWidth: 0, borderRadius: 0 },
  }) as const;

export interface ViewProps {
  /** `direction`, `align` and `justify` each make the view fill its parent. */
  direction?: Responsive<NonNullable<ViewStyle['flexDirection']>>;
  align?: Responsive<'center' | 'start' | 'end' | 'stretch' | 'baseline'>;
  justify?: Responsive<'center' | 'start' | 'end'>;
  wrap?: boolean;
  width?: Responsive<DimensionValue>;
  height?: Responsive<DimensionValue>;
  maxWidth?: Responsive<DimensionValue>;
  maxHeight?: Responsive<DimensionValue>;
  /** In pixels. `gap` and `bleed` are in units of 4. */
  padding?: Responsive<Padding>;
  gap?: Responsive<number>;
  /** How far the view extends beyond its parent on the left and right. */
  bleed?: Responsive<number>;
  backgroundColor?: ColorRole;
  borderColor?: ColorRole | 'transparent';
  borderRadius?: BorderRadius;
  shadow?: 'small' | 'medium' | 'large';
  /** The alignment of the texts inside. */
  textAlign?: TextAlign;
  overflow?: ViewStyle['overflow'];
  divided?: boolean;
  onLayout?: PlatformViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  attributes?: PlatformViewProps;
  children?: ReactNode;
}

/** The text colour on backgrounds that have no "on-" role. */
const textColors: Partial<Record<ColorRole, ColorRole>> = {
  warning: 'primary',
  error: 'secondary',
  success: 'secondary',
  focus: 'secondary',
  background: 'primary',
};
const getTextColor = (background: ColorRole | undefined): TextColorRole | undefined =>
  background && (textColors[background] ?? `on-${background}`);

interface VariantProps extends Pick<
  ViewProps,
  'wrap' | 'backgroundColor' | 'borderColor' | 'borderRadius' | 'shadow' | 'overflow'
> {
  colorMode: ColorMode;
  direction?: ViewStyle['flexDirection'];
  align?: 'center' | 'start' | 'end' | 'stretch' | 'baseline';
  justify?: 'center' | 'start' | 'end';
  padding?: Padding;
  gap: number;
  bleed: number;
}

/** Doesn't include the sizes, which may be measured values. */
const getVariantStyle = createVariants<ViewStyle, VariantProps>((props) => {
  const theme = getTheme(props.colorMode);
  const styles = sheet(theme);
  const { direction, align, justify, wrap, padding, gap, bleed } = props;
  const { backgroundColor, borderColor, borderRadius, shadow, overflow } = props;
  return [
    borderColor && {
      borderColor: borderColor === 'transparent' ? borderColor : theme[`color-${borderColor}`],
      borderStyle: 'solid',
      borderWidth: 1,
    },
    { overflow },
    bleed !== 0 && { marginLeft: -bleed, marginRight: -bleed },
    getPaddingStyles(padding),
    { borderRadius: getBorderRadius(borderRadius, {}, theme) },
    direction && styles['--flex'],
    align && styles[`--align-${align}`],
    { flexDirection: direction },
    justify && styles[`--justify-${justify}`],
    wrap !== undefined && { flexWrap: wrap ? 'wrap' : 'nowrap' },
    shadow && styles[`--shadow-${shadow}`],
    bleed !== 0 && styles['--bleed'],
    gap !== 0 && { gap },
    backgroundColor && { backgroundColor: theme[`color-${backgroundColor}`] },
  ];
});

function ViewRoot({
  direction,
  align,
  justify,
  wrap,
  width,
  height,
  maxWidth,
  maxHeight,
  padding,
  gap,
  bleed,
  backgroundColor,
  borderColor,
  borderRadius,
  shadow,
  textAlign,
  overflow,
  divided = false,
  onLayout,
  style,
  attributes,
  children,
}: ViewProps) {
  const { colorMode, theme } = useTheme();
  const { responsive } = useResponsiveProps();
  const color = getTextColor(backgroundColor);
  const textStyling = useMemo(() => ({ color, align: textAlign }), [color, textAlign]);

  const flexible = direction !== undefined || align !== undefined || justify !== undefined;
  const shownDirection = responsive(direction) ?? (flexible ? 'column' : undefined);
  const inPixels = (units: unknown) => (typeof units === 'number' ? units * theme['unit-1'] : 0);
  const shownBleed = inPixels(responsive(bleed));
  const ownStyle = getVariantStyle({
    colorMode,
    wrap,
    backgroundColor,
    borderColor,
    borderRadius,
    shadow,
    overflow,
    direction: shownDirection,
    align: responsive(align),
    justify: responsive(justify),
    padding: responsive(padding),
    gap: inPixels(responsive(gap)),
    bleed: shownBleed,
  });

  const isSized = [width, height, maxWidth, maxHeight].some((size) => size !== undefined);
  const sizing = getSizingStyles({
    width: responsive(width),
    height: responsive(height),
    maxWidth: responsive(maxWidth),
    maxHeight: responsive(maxHeight),
  });
  const isRound = borderRadius === 'round' && shownBleed === 0;

  return (
    <StylingFromParentContext value={textStyling}>
      <PlatformView
        testID="qz-view"
        onLayout={onLayout}
        {...(attributes && toAria(attributes))}
        style={mergeStyles(
          isSized
            ? [ownStyle, sizing, isRound && { borderRadius: getBorderRadius(borderRadius, sizing, theme) }]
            : ownStyle,
          style,
        )}
      >
        {arrangeChildren(children, divided, !!shownDirection?.startsWith('row'))}
      </PlatformView>
    </StylingFromParentContext>
  );
}
ViewRoot.displayName = 'View';

export const View = Object.assign(ViewRoot, { Item: ViewItem });
