import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';

/** Runs from 0 to 1 in a loop while the component is mounted. `delay` and `duration` are in milliseconds. */
export function useAnimatedProgress(
  delay: number,
  duration: number,
  easing: EasingFunction = Easing.linear,
): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const run = Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: hasNativeDriver });
    const animation = Animated.sequence([Animated.delay(delay), Animated.loop(run)]);
    animation.start();
    return () => animation.stop();
  }, [progress, delay, duration, easing]);

  return progress;
}

/** A full rotation. With reduced motion the loader fades in and out instead, as a static one looks as if the app hangs. */
export const getSpinStyle = (progress: Animated.Value) =>
  isMotionReduced()
    ? { opacity: progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.4, 1] }) }
    : {
        transform: [
          { rotate: progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) },
        ],
      };
