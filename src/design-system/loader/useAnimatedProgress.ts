import { useEffect } from 'react';
import {
  cancelAnimation,
  Easing,
  type EasingFunction,
  type EasingFunctionFactory,
  ReduceMotion,
  type SharedValue,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

/** Runs from 0 to 1 again and again while the component is there; `delay` and `duration` in milliseconds. */
export function useAnimatedProgress(
  delay: number,
  duration: number,
  easing: EasingFunction | EasingFunctionFactory = Easing.linear,
): SharedValue<number> {
  const progress = useSharedValue(0);

  useEffect(() => {
    // A loader that stands still looks like an app that hangs, so it also moves for who wants less motion.
    const reduceMotion = ReduceMotion.Never;
    const run = withRepeat(
      withTiming(1, { duration, easing, reduceMotion }),
      -1,
      false,
      undefined,
      reduceMotion,
    );
    progress.set(withDelay(delay, run, reduceMotion));
    return () => cancelAnimation(progress);
  }, [progress, delay, duration, easing]);

  return progress;
}
