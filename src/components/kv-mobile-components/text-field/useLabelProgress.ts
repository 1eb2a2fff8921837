import { useMemo } from 'react';
import { Animated } from 'react-native';

/** From 0, the label rests inside the box, to 1, it stands on the border. A new value moves it there at once. */
export function useLabelProgress(value?: string) {
  return useMemo(() => {
    const progress = new Animated.Value(value ? 1 : 0);
    const moveLabel = (toValue: 0 | 1) =>
      // Its font size can't be animated on the interface thread.
      Animated.timing(progress, { toValue, duration: 200, useNativeDriver: false }).start();
    return { progress, moveLabel };
  }, [value]);
}
