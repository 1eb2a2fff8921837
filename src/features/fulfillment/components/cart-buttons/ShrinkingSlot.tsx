import { type ReactNode, type Ref, useEffect } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

export interface SlotProps {
  ref: Ref<View>;
  isNarrow: boolean;
  children: ReactNode;
}

/** Shrinks to make room for the quantity. This has its own file, so that shelves don't load the animation library. */
export function ShrinkingSlot({ ref, isNarrow, children }: SlotProps) {
  const width = useSharedValue(isNarrow ? 50 : 100);
  useEffect(() => {
    width.value = withSpring(isNarrow ? 50 : 100, { damping: 20, overshootClamping: true });
  }, [isNarrow, width]);
  const animatedStyle = useAnimatedStyle(() => ({ width: `${width.value}%` }));
  return (
    <Animated.View ref={ref} style={[styles.place, animatedStyle]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { flexShrink: 1 } });
