/*
 * Draws a small loading indicator from dots that share one looping value. Each dot maps that value
 * through its own time window, which makes the peaks follow one another. With reduced motion the
 * dots change their opacity instead of their size.
 */
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { isMotionReduced } from '@/platform/motion';
import { createStyles, useStyles } from '../theme/styles';
import { useTheme } from '../theme/ThemeProvider';
import type { LoaderColor } from './Loader';
import { useAnimatedProgress } from './useAnimatedProgress';

interface InlineProps {
  color?: LoaderColor;
  style?: StyleProp<ViewStyle>;
}

/** Three dots that grow one after another. */
export function Inline({ color = 'accent', style }: InlineProps) {
  const styles = useStyles(sheet);
  // One value for all the dots keeps them in step. A round takes 1200 ms.
  const progress = useAnimatedProgress(0, 1200);

  return (
    <View testID="qz-loader-inline" style={[styles.root, style]}>
      {[0, 1, 2].map((index) => (
        <Dot key={index} index={index} color={color} progress={progress} />
      ))}
    </View>
  );
}

function Dot({ index, color, progress }: { index: number; color: LoaderColor; progress: Animated.Value }) {
  const styles = useStyles(sheet);
  const { theme } = useTheme();
  // Dot 0 peaks at 0.25 of the round (300 ms), dot 1 at 0.5 and dot 2 at 0.75. An index of 3 would
  // put a point at 1.125, after the final 1, and interpolation needs an input range that never
  // decreases.
  const run = (outputRange: number[]) =>
    progress.interpolate({
      inputRange: [0, (index + 0.5) / 4, (index + 1) / 4, (index + 1.5) / 4, 1],
      outputRange,
    });
  // Both ranges end on the value they start with, so the loop restarts without a jump.
  const animatedStyle = isMotionReduced()
    ? { opacity: run([0.4, 0.8, 1, 0.5, 0.4]) }
    : { transform: [{ scale: run([1, 1.36, 1.56, 1.06, 1]) }] };
  return <Animated.View style={[styles.dot, { backgroundColor: theme[`color-${color}`] }, animatedStyle]} />;
}

const sheet = createStyles((theme) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: theme['unit-3'],
    minHeight: theme['unit-3'],
    minWidth: theme['unit-12'],
  },
  dot: { width: theme['unit-2'], height: theme['unit-2'], margin: theme['unit-1'], borderRadius: 4 },
}));
