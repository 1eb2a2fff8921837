import { type ReactNode, useMemo } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View as PlatformView,
  type ViewProps as PlatformViewProps,
  type ViewStyle,
} from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import type { ColorRole } from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { arrangeChildren } from './arrangeChildren';
import { type BorderRadius, getBorderRadius } from './getBorderRadius';
import { getPaddingStyles, type Padding } from './getPaddingStyles';
import { getSizingStyles } from './getSizingStyles';
import { StylingFromParentContext, type TextAlign, type TextColorRole } from './StylingFromParentContext';
import { type Responsive, useResponsiveProps } from './useResponsiveProps';
import { ViewItem } from './ViewItem';

const sheet = createStyles((theme) => ({
  root: { height: 'auto' },
  '--flex': { flex: 1, flexDirection: 'column', justifyContent: 'flex-start' },
  '--align-center': { alignItems: 'center' },
  '--align-start': { alignItems: 'flex-start' },
  '--align-end': { alignItems: 'flex-end' },
  '--align-stretch': { alignItems: 'stretch' },
  '--align-baseline': { alignItems: 'baseline' },
  '--justify-center': { justifyContent: 'center' },
  '--justify-start': { justifyContent: 'flex-start' },
  '--justify-end': { justifyContent: 'flex-end' },
  '--nowrap': { flexWrap: 'nowrap' },
  '--wrap': { flexWrap: 'wrap' },
  '--shadow-small': theme['shadow-2dp'],
  '--shadow-medium': theme['shadow-4dp'],
  '--shadow-large': theme['shadow-8dp'],
  '--bleed': { borderLeftWidth: 0, borderRightWidth: 0, borderRadius: 0 },
}));

export interface ViewProps {
  /** This, `align` and `justify` each make the view fill its parent. */
  direction?: Responsive<NonNullable<ViewStyle['flexDirection']>>;
  align?: Responsive<'center' | 'start' | 'end' | 'stretch' | 'baseline'>;
  justify?: Responsive<'center' | 'start' | 'end'>;
  wrap?: boolean;
  width?: Responsive<DimensionValue>;
  height?: Responsive<DimensionValue>;
  maxWidth?: Responsive<DimensionValue>;
  maxHeight?: Responsive<DimensionValue>;
  /** In pixels, where `gap` and `bleed` count in units of 4. */
  padding?: Responsive<Padding>;
  gap?: Responsive<number>;
  /** How far the view reaches out beyond its parent on the left and right. */
  bleed?: Responsive<number>;
  backgroundColor?: ColorRole;
  borderColor?: ColorRole | 'transparent';
  borderRadius?: BorderRadius;
  shadow?: 'small' | 'medium' | 'large';
  /** For the texts inside. */
  textAlign?: TextAlign;
  overflow?: ViewStyle['overflow'];
  divided?: boolean;
  onLayout?: PlatformViewProps['onLayout'];
  style?: StyleProp<ViewStyle>;
  attributes?: PlatformViewProps;
  children?: ReactNode;
}

/** The text colour on those backgrounds that have no "on-" role of their own. */
const textColors: Partial<Record<ColorRole, ColorRole>> = {
  warning: 'primary',
  error: 'secondary',
  success: 'secondary',
  focus: 'secondary',
  background: 'primary',
};
const getTextColor = (background: ColorRole | undefined): TextColorRole | undefined =>
  background && (textColors[background] ?? `on-${background}`);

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
  attributes = {},
  children,
}: ViewProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const { responsive } = useResponsiveProps();
  const color = getTextColor(backgroundColor);
  const forTexts = useMemo(() => ({ color, align: textAlign }), [color, textAlign]);

  const flexible = direction !== undefined || align !== undefined || justify !== undefined;
  const flexDirection = responsive(direction) ?? (flexible ? 'column' : undefined);
  const shownAlign = responsive(align);
  const shownJustify = responsive(justify);
  const inPixels = (units: unknown) => (typeof units === 'number' ? units * theme['unit-1'] : 0);
  const shownGap = inPixels(responsive(gap));
  const shownBleed = inPixels(responsive(bleed));
  const sizing = getSizingStyles({
    width: responsive(width),
    height: responsive(height),
    maxWidth: responsive(maxWidth),
    maxHeight: responsive(maxHeight),
  });

  return (
    <StylingFromParentContext value={forTexts}>
      <PlatformView
        testID="qz-view"
        onLayout={onLayout}
        {...toAria(attributes)}
        // Flat, because a browser would skip an entry that clears an earlier one.
        style={StyleSheet.flatten<ViewStyle>([
          styles.root,
          borderColor && {
            borderColor: borderColor === 'transparent' ? borderColor : theme[`color-${borderColor}`],
            borderStyle: 'solid',
            borderWidth: 1,
          },
          { overflow },
          shownBleed !== 0 && { marginLeft: -shownBleed, marginRight: -shownBleed },
          sizing,
          getPaddingStyles(responsive(padding)),
          { borderRadius: getBorderRadius(borderRadius, sizing, theme) },
          flexible && styles['--flex'],
          shownAlign && styles[`--align-${shownAlign}`],
          { flexDirection },
          shownJustify && styles[`--justify-${shownJustify}`],
          wrap !== undefined && styles[wrap ? '--wrap' : '--nowrap'],
          shadow && styles[`--shadow-${shadow}`],
          shownBleed !== 0 && styles['--bleed'],
          shownGap !== 0 && { gap: shownGap },
          backgroundColor && { backgroundColor: theme[`color-${backgroundColor}`] },
          style,
        ])}
      >
        {arrangeChildren(children, divided, String(flexDirection).startsWith('row'))}
      </PlatformView>
    </StylingFromParentContext>
  );
}
ViewRoot.displayName = 'View';

export const View = Object.assign(ViewRoot, { Item: ViewItem });
