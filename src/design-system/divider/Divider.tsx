/*
 * Draws a decorative line: a plain rule of thickness 1, or a hashmark, which is a bar of height 4
 * with slanted ends. Each variant has its own map from colour names to theme colours. Both are
 * hidden from screen readers by default, but the caller's attributes are spread after that. The
 * caller's `style` also comes last and wins.
 */
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import Svg, { Polygon } from 'react-native-svg';
import { toAria } from '../accessibility/toAria';
import { createStyles, useStyles } from '../theme/styles';
import type { Theme } from '../theme/theme';
import { useTheme } from '../theme/ThemeProvider';
import { type Responsive, useResponsiveProps } from '../view/useResponsiveProps';

const sheet = createStyles(() => ({
  root: { height: 1 },
  '--vertical': { width: 1, height: '100%' },
  '--blank': { marginTop: -1 },
  hashmark: {
    flex: 1,
    height: 4,
    flexDirection: 'row',
    alignContent: 'stretch',
    justifyContent: 'center',
  },
  // Overlaps the two ends, so that no gap shows between them.
  bar: { flex: 1, height: 4, marginLeft: -1, marginRight: -1 },
}));

/**
 * The last two names have no colour here, so a plain rule that uses them gets no background and
 * can't be seen.
 */
const getRuleColors = (theme: Theme) => ({
  'light-grey': theme['color-300'],
  'medium-grey': theme['color-400'],
  'pale-gray': undefined,
  orange: undefined,
});
const getHashmarkColors = (theme: Theme) => ({
  'light-grey': theme['color-300'],
  'medium-grey': theme['color-400'],
  'pale-gray': theme['color-200'],
  orange: theme['color-accent'],
});

export interface DividerProps {
  variant?: 'default' | 'hashmark';
  vertical?: Responsive<boolean>;
  /** Covers the last line of pixels of the element above. */
  blank?: boolean;
  /** The last two are only for the "hashmark" variant. */
  color?: 'light-grey' | 'medium-grey' | 'pale-gray' | 'orange';
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

export function Divider({
  variant = 'default',
  vertical,
  blank,
  color = 'light-grey',
  style,
  attributes = {},
}: DividerProps) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  const { responsive } = useResponsiveProps();
  const props: ViewProps = { testID: 'qz-divider', 'aria-hidden': true, ...toAria(attributes) };

  // Hashmarks return early, so `vertical` and `blank` have no effect on them.
  if (variant === 'hashmark') {
    const backgroundColor = getHashmarkColors(theme)[color];
    return (
      <View {...props} style={[styles.hashmark, style]}>
        <HashmarkEnd color={backgroundColor} points="2.4,0 0,4 2.4,4" />
        <View style={[styles.bar, { backgroundColor }]} />
        <HashmarkEnd color={backgroundColor} points="0.6,4 3,0 0.6,0" />
      </View>
    );
  }
  return (
    <View
      {...props}
      style={[
        styles.root,
        responsive(vertical) === true && styles['--vertical'],
        blank && styles['--blank'],
        { backgroundColor: getRuleColors(theme)[color] },
        style,
      ]}
    />
  );
}

/**
 * One slanted end, 3 wide and 4 high. The left triangle grows from nothing at the top to 2.4 at
 * the bottom, and the right one shrinks the other way, so both edges lean to the right. Each
 * leaves 0.6 free towards the bar, which the bar's margin of -1 covers. Without a colour nothing
 * is filled.
 */
const HashmarkEnd = ({ color, points }: { color: string | undefined; points: string }) => (
  <Svg width={3} height={4} viewBox="0 0 3 4">
    <Polygon points={points} fill={color ?? 'none'} />
  </Svg>
);
