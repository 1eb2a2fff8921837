/*
 * Draws a row of dots that swell one after another in an endless wave. A single animated value
 * runs from 0 to 1, and each dot derives its scale from its own stretch of that range.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type ViewProps } from 'react-native';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';

interface DotIndicatorProps extends ViewProps {
  /** Diameter of a dot. */
  size: number;
  color: string;
  /** Duration of one wave along the row, in milliseconds. */
  animationDuration?: number;
  loadingDotCount?: number;
}

export function DotIndicator({
  size,
  color,
  animationDuration = 1200,
  loadingDotCount = 4,
  style,
  ...others
}: DotIndicatorProps) {
  // The initializer function creates the value once, so renders don't restart the wave.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With reduced motion the value stays at 0, where every dot has scale 1.
    if (isMotionReduced()) return;
    const wave = Animated.loop(
      Animated.timing(progress, {
        toValue: 1,
        duration: animationDuration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: hasNativeDriver,
      }),
    );
    wave.start();
    return () => wave.stop();
  }, [animationDuration, progress]);

  // The extra step leaves room for the last dot to shrink. With 5 dots there are 6 steps, and the
  // last dot peaks at 5/6 and settles before 1.
  const steps = loadingDotCount + 1;
  return (
    <View role="progressbar" {...others} style={[styles.row, style]}>
      {Array.from({ length: loadingDotCount }, (_dot, index) => {
        // The input points must ascend: for the first of 5 dots they are 0, 0.083, 0.167, 0.25 and
        // 1.
        const scale = progress.interpolate({
          inputRange: [0, (index + 0.5) / steps, (index + 1) / steps, (index + 1.5) / steps, 1],
          outputRange: [1, 1.36, 1.56, 1.06, 1],
        });
        return (
          <Animated.View
            key={index}
            style={{
              width: size,
              height: size,
              margin: size / 2,
              borderRadius: size / 2,
              backgroundColor: color,
              transform: [{ scale }],
            }}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
