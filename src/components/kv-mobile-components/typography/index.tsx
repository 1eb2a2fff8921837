import { PixelRatio, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';
import { createVariants } from '@/design-system/theme/variants';
import { colors } from '../colors/colors';

export { MAX_FONT_SCALE } from '@/design-system/text/fontScale';

interface BaseTextProps extends TextProps {
  bold?: boolean;
  semiBold?: boolean;
  italic?: boolean;
  underline?: boolean;
  capitalize?: boolean;
  /** Overrides all styles. */
  color?: string;
}

/**
 * Returns more lines for large text, plus one for the space that long words leave free. Texts with a limited font
 * scale keep their number of lines.
 */
function getLines({ numberOfLines, maxFontSizeMultiplier }: TextProps) {
  const scale = PixelRatio.getFontScale();
  if (!numberOfLines || maxFontSizeMultiplier || scale <= 1) return numberOfLines;
  return Math.ceil(numberOfLines * scale) + Math.round(scale);
}

const getTint = createVariants<TextStyle, { color: string }>((tint) => tint);

/** Order of precedence: the flags, the caller's style, the component's own style. */
const BaseText = ({
  style,
  bold,
  semiBold,
  italic,
  underline,
  capitalize,
  color,
  ...others
}: BaseTextProps) => (
  <Text
    {...others}
    numberOfLines={getLines(others)}
    style={[
      style,
      underline && styles.underline,
      semiBold && styles.semiBold,
      italic && styles.italic,
      bold && styles.bold,
      capitalize && styles.capitalize,
      !!color && getTint({ color }),
    ]}
  />
);

const scale = (fontSize: number, lineHeight: number, others?: TextStyle): TextStyle =>
  StyleSheet.create({ size: { ...others, fontSize, lineHeight } }).size;

/**
 * Room for the tail of a "g", which Android cuts off if the line height is close to the font size. The negative
 * margin keeps the layout unchanged.
 */
export const tailRoom = { paddingBottom: 3, marginBottom: -3 } as const;

// From largest to smallest. Unknown sizes get the default.
const titles = new Map([
  [1, scale(33, 33)],
  [2, scale(28, 30, tailRoom)],
  [3, scale(23, 28)],
  [4, scale(16, 24)],
  [5, scale(14, 20)],
]);
const subtitles = new Map([
  [1, scale(19, 24)],
  [2, scale(16, 20)],
  [3, scale(14, 21)],
]);
const bodies = new Map([
  [1, scale(16, 24)],
  [2, scale(14, 21)],
  [3, scale(12, 16)],
]);

type Sized<Size extends number> = BaseTextProps & { size?: Size };

export const Title = ({ size = 4, style, ...others }: Sized<1 | 2 | 3 | 4 | 5>) => (
  <BaseText {...others} style={[styles.title, titles.get(size) ?? titles.get(4), style]} />
);

export const Subtitle = ({ size = 3, style, ...others }: Sized<1 | 2 | 3>) => (
  <BaseText {...others} style={[styles.subtitle, subtitles.get(size) ?? subtitles.get(3), style]} />
);

export const Body = ({ size = 2, style, ...others }: Sized<1 | 2 | 3>) => (
  <BaseText {...others} style={[styles.body, bodies.get(size) ?? bodies.get(2), style]} />
);

export const Caption = ({ style, ...others }: BaseTextProps) => (
  <BaseText {...others} style={[styles.caption, style]} />
);

export const Overline = ({ style, ...others }: BaseTextProps) => (
  <BaseText {...others} style={[styles.overline, style]} />
);

const styles = StyleSheet.create({
  title: { fontWeight: '700', color: colors.black },
  subtitle: { fontWeight: '500', color: colors.black },
  body: { fontWeight: '400', color: colors.black },
  caption: { ...scale(12, 16), fontWeight: '400', color: colors.black },
  overline: { ...scale(12, 16), fontWeight: '400', color: colors.gray4 },
  underline: { textDecorationLine: 'underline' },
  semiBold: { fontWeight: '600' },
  italic: { fontStyle: 'italic' },
  bold: { fontWeight: '700' },
  capitalize: { textTransform: 'capitalize' },
});
