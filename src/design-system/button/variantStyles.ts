import type { TextStyle } from 'react-native';
import type { LoaderColor } from '../loader/Loader';
import type { ColorRole, FontFamily, FontSize, FontWeight } from '../theme/theme';

export type ButtonVariant =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'super'
  | 'ghost'
  | 'chevron'
  | 'pill'
  | 'pill-secondary'
  | 'icon';

interface VariantStyle {
  labelRole: ColorRole;
  /** Overrides the colour of the role. A "super" label is on the accent colour, but the role "on-accent" would enlarge it. */
  labelColor?: ColorRole;
  fontFamily: FontFamily;
  fontSize: FontSize;
  lineHeight: number;
  weight: FontWeight;
  textCase?: TextStyle['textTransform'];
  loader?: LoaderColor;
}

const plain = {
  fontFamily: 'headline',
  fontSize: '087',
  lineHeight: 1.4,
  weight: 'medium',
  textCase: 'uppercase',
} satisfies Partial<VariantStyle>;

const dark = { labelRole: 'on-primary', loader: 'secondary' } satisfies Partial<VariantStyle>;
const bright = { labelRole: 'on-secondary', loader: 'primary' } satisfies Partial<VariantStyle>;
/** The line is higher than the letters, or a phone would cut off the bottom of a "p". */
const pill = {
  fontFamily: 'body',
  fontSize: '075',
  lineHeight: 1.2,
  weight: 'bold',
} satisfies Partial<VariantStyle>;

export const variantStyles: Record<ButtonVariant, VariantStyle> = {
  primary: { ...plain, ...dark },
  secondary: { ...plain, ...bright },
  tertiary: { ...plain, ...bright },
  super: { ...plain, ...dark, labelColor: 'on-accent', fontSize: '112', weight: 'heavy' },
  ghost: { ...plain, ...bright },
  chevron: {
    labelRole: 'on-secondary',
    fontFamily: 'body',
    fontSize: '075',
    lineHeight: 1.4,
    weight: 'regular',
  },
  pill: { ...pill, ...dark },
  'pill-secondary': { ...pill, ...bright },
  icon: { ...plain, labelRole: 'on-primary' },
};
