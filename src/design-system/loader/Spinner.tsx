import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { LoaderColor } from './Loader';
import { getSpinStyle, useAnimatedProgress } from './useAnimatedProgress';

interface SpinnerProps {
  size?: 'small' | 'large';
  color?: LoaderColor;
  style?: StyleProp<ViewStyle>;
}

export function Spinner({ size = 'small', color = 'accent', style }: SpinnerProps) {
  const styles = useStyles(sheet);
  const progress = useAnimatedProgress(0, 750);

  return (
    <View
      role="progressbar"
      aria-label="Loading"
      testID="qz-loader-spinner"
      style={[styles.root, styles[`--size-${size}`], style]}
    >
      {/* Rotates only the arc. The root may be as wide as a list, and rotating it would make the list scroll. */}
      <Animated.View style={getSpinStyle(progress)}>
        <Arc size={size} color={color} />
      </Animated.View>
    </View>
  );
}

function Arc({ size, color }: Required<Pick<SpinnerProps, 'size' | 'color'>>) {
  const { theme } = useTheme();
  const diameter = theme[size === 'large' ? 'unit-18' : 'unit-8'];
  const arcColor = theme[`color-${color}`];
  return (
    <Svg viewBox="0 0 300 300" width={diameter} height={diameter} title="arc">
      <Path
        d="M 80.72 110.00 L 63.40 100.00 A 100 100 0 1 1 200.00 236.60 L 190.00 219.28 A 80 80 0 1 0 80.72 110.00 Z"
        fill={arcColor}
        stroke={arcColor}
        strokeWidth={15}
      />
    </Svg>
  );
}

// With flex alone, the spinner would have no height on a phone when its parent only fits its content.
const sheet = createStyles((theme) => ({
  root: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  '--size-small': { minWidth: theme['unit-8'], minHeight: theme['unit-8'] },
  '--size-large': { minWidth: theme['unit-18'], minHeight: theme['unit-18'] },
}));
