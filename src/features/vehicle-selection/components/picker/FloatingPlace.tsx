import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface FloatingPlaceProps {
  isVisible: boolean;
  distanceFromBottom: number;
  /** How far down it slides to be out of sight, and how long that takes in milliseconds. */
  slideBy: number;
  duration: number;
  children: ReactNode;
}

/** Holds a button over the end of a list, and lets it slide out of the way. */
export function FloatingPlace({
  isVisible,
  distanceFromBottom,
  slideBy,
  duration,
  children,
}: FloatingPlaceProps) {
  const target = isVisible ? 0 : slideBy;
  const offset = useSharedValue(target);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  useEffect(() => {
    offset.set(withTiming(target, { duration }));
  }, [offset, target, duration]);

  // Only a browser knows `inert`, which keeps its keyboard out.
  const hidden = { 'aria-hidden': !isVisible, inert: !isVisible };

  return (
    // A browser's animated view doesn't know `box-none`, and would go on letting presses through.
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
