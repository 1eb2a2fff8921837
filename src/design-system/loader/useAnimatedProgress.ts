import { useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction } from 'react-native';
import { hasNativeDriver } from '@/platform/motion';

/** Runs from 0 to 1 again and again while the component is there; `delay` and `duration` in milliseconds. */
export function useAnimatedProgress(
  delay: number,
  duration: number,
  easing: EasingFunction = Easing.linear,
): Animated.Value {
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    // A loader that stands still looks like an app that hangs, so it also moves for who wants less motion.
    const run = Animated.timing(progress, { toValue: 1, duration, easing, useNativeDriver: hasNativeDriver });
    const animation = Animated.sequence([Animated.delay(delay), Animated.loop(run)]);
    animation.start();
    return () => animation.stop();
  }, [progress, delay, duration, easing]);

  return progress;
}
