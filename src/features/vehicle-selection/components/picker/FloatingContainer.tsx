import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface FloatingContainerProps {
  isVisible: boolean;
  distanceFromBottom: number;
  /** The distance to slide down when hidden. `duration` is in milliseconds. */
  slideBy: number;
  duration: number;
  children: ReactNode;
}

/** Shows a button over the end of a list, and slides it out of the screen when it is hidden. */
export function FloatingContainer({
  isVisible,
  distanceFromBottom,
  slideBy,
  duration,
  children,
}: FloatingContainerProps) {
  const target = isVisible ? 0 : slideBy;
  const offset = useSharedValue(target);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  useEffect(() => {
    offset.set(withTiming(target, { duration }));
  }, [offset, target, duration]);

  // Only browsers support `inert`, which keeps the keyboard focus out.
  const hidden = { 'aria-hidden': !isVisible, inert: !isVisible };

  return (
    // In a browser, an animated view ignores `box-none` and would let presses through, so the outer view is a plain
    // one.
    <View
      {...hidden}
      style={[styles.place, isVisible ? styles.shown : styles.hidden, { bottom: distanceFromBottom }]}
    >
      <Animated.View style={slide}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  shown: { pointerEvents: 'box-none' },
  hidden: { pointerEvents: 'none' },
});
