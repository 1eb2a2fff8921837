/*
 * Renders text in the styles of the design system. Colour and alignment fall back to what the
 * surrounding view passes down, then the size is raised if the colour demands it, and the result
 * goes with the color mode to a style function that layers root, variant and single props. The
 * caller's own style comes last and beats them all.
 */
import type { ReactNode, Ref } from 'react';
import {
  type StyleProp,
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type TextStyle,
} from 'react-native';
import { toAria } from '../accessibility/toAria';
import { createVariants, mergeStyles } from '../theme/variants';
import {
  type ColorMode,
  type ColorRole,
  type FontFamily,
  type FontSize,
  type FontWeight,
  getTheme,
  type Theme,
} from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { type TextAlign, type TextColorRole, useStylingFromParent } from '../view/StylingFromParentContext';

const LINE_HEIGHT = 1.25;
const ACCESSIBLE_SIZE: FontSize = '125';

/**
 * Font, size and line height belong together here, so a variant replaces all three of the root
 * style at once.
 */
const scale = (theme: Theme, font: `${FontFamily}-${FontWeight}`, size: FontSize) => ({
  ...theme[`font-${font}`],
  fontSize: theme[`font-size-${size}`],
  lineHeight: theme[`font-size-${size}`] * LINE_HEIGHT,
});

const sheet = (theme: Theme) => ({
  root: scale(theme, 'body-regular', '100'),
  '--variant-display-1': scale(theme, 'headline-heavy', '250'),
  '--variant-display-2': scale(theme, 'headline-heavy', '200'),
  '--variant-display-3': scale(theme, 'headline-heavy', '150'),
  '--variant-display-4': scale(theme, 'headline-heavy', '112'),
  '--variant-display-5': scale(theme, 'headline-medium', '087'),
  '--variant-large-body': scale(theme, 'body-regular', '100'),
  '--variant-main-body': scale(theme, 'body-regular', '087'),
  '--variant-small-body': scale(theme, 'body-regular', '075'),
  '--variant-subtitle-bold': scale(theme, 'body-bold', '062'),
  '--variant-subtitle-regular': scale(theme, 'body-regular', '062'),
  '--variant-inline-link': scale(theme, 'body-medium', '087'),
  '--variant-text-link': scale(theme, 'body-medium', '075'),
  '--variant-button': scale(theme, 'headline-medium', '087'),
  // These two leave the size to the platform.
  '--variant-button-accessible': { fontSize: undefined },
  '--variant-input': { fontSize: undefined },
});

/**
 * The platform's textAlign has no start or end. These map to fixed sides, whatever the reading
 * direction.
 */
const alignments = { start: 'left', center: 'center', end: 'right' } as const;

/**
 * Derived from the keys of the sheet: a new "--variant-…" entry becomes a valid variant by itself,
 * while root is left out.
 */
type Variant = keyof {
  [
    Name in keyof ReturnType<typeof sheet> as Name extends `--variant-${infer Variant}` ? Variant : never
  ]: true;
};

export interface TextProps {
  variant?: Variant;
  size?: FontSize;
  weight?: FontWeight;
  fontFamily?: FontFamily;
  color?: TextColorRole;
  align?: TextAlign;
  textCase?: TextStyle['textTransform'];
  decoration?: TextStyle['textDecorationLine'];
  fontStyle?: TextStyle['fontStyle'];
  maxLines?: number;
  /** A multiple of the font size. */
  lineHeight?: number;
  style?: StyleProp<TextStyle>;
  attributes?: PlatformTextProps;
  children?: ReactNode;
  ref?: Ref<PlatformText>;
}

interface VariantProps extends Omit<TextProps, 'maxLines' | 'style' | 'attributes' | 'children' | 'ref'> {
  colorMode: ColorMode;
}

/**
 * Later entries override earlier ones. The variant follows the font, so it beats weight and
 * fontFamily; the size follows the variant, but replaces the font size alone, so the variant's
 * line height stays.
 */
const getVariantStyle = createVariants<TextStyle, VariantProps>(
  ({
    colorMode,
    variant,
    size,
    weight,
    fontFamily,
    color,
    align,
    textCase,
    decoration,
    fontStyle,
    lineHeight,
  }) => {
    const theme = getTheme(colorMode);
    const styles = sheet(theme);
    // Undefined without a variant, and its fontSize is undefined for "input" and
    // "button-accessible". In both cases a line height without a size is a multiple of size 100.
    const variantStyle: TextStyle | undefined = variant && styles[`--variant-${variant}`];
    const fontSize = size && theme[`font-size-${size}`];
    return [
      styles.root,
      fontStyle && { fontStyle },
      theme[`font-${fontFamily ?? 'body'}-${weight ?? 'regular'}`],
      variantStyle,
      align && { textAlign: alignments[align] },
      decoration && { textDecorationLine: decoration },
      textCase && { textTransform: textCase },
      { color: theme[`color-${color as ColorRole}`] },
      size && { fontSize },
      typeof lineHeight === 'number' && {
        lineHeight: lineHeight * (fontSize ?? variantStyle?.fontSize ?? theme['font-size-100']),
      },
    ];
  },
);

export function Text({
  variant,
  size,
  weight,
  fontFamily,
  color,
  align,
  textCase,
  decoration,
  fontStyle,
  maxLines,
  lineHeight,
  style,
  attributes,
  children,
  ref,
}: TextProps) {
  const { colorMode } = useTheme();
  const parent = useStylingFromParent();
  // The text's own colour wins over the parent's, and a text with neither is primary.
  const role = color ?? parent?.color ?? 'primary';

  let shownSize = size;
  // Size names are numbers in text form, such as "087", and are compared as such. Just the size
  // prop counts: a variant without one also gets 125, even if the variant alone would be larger.
  if (role === 'on-accent' && (!size || Number(size) < Number(ACCESSIBLE_SIZE))) {
    console.warn('on-accent color must be 18px or larger for ADA compliance');
    shownSize = ACCESSIBLE_SIZE;
  }
  const ownStyle = getVariantStyle({
    colorMode,
    variant,
    size: shownSize,
    weight,
    fontFamily,
    color: role,
    align: align ?? parent?.align,
    textCase,
    decoration,
    fontStyle,
    lineHeight,
  });

  // The test id comes before the attributes and can be replaced by them. The ref, the line limit
  // and the style come after, so entries of the same name in the attributes have no effect.
  return (
    <PlatformText
      testID="qz-text"
      {...(attributes && toAria(attributes))}
      ref={ref}
      numberOfLines={maxLines}
      style={mergeStyles(ownStyle, style)}
    >
      {children}
    </PlatformText>
  );
}
Text.displayName = 'Text';
