import { useMemo } from 'react';
import { Animated } from 'react-native';

/** The position of the label: 0 inside the box, 1 on its border. A new value moves it without an animation. */
export function useLabelProgress(value?: string) {
  return useMemo(() => {
    const progress = new Animated.Value(value ? 1 : 0);
    const moveLabel = (toValue: 0 | 1) =>
      // The native driver can't animate a font size.
      Animated.timing(progress, { toValue, duration: 200, useNativeDriver: false }).start();
    return { progress, moveLabel };
  }, [value]);
}
