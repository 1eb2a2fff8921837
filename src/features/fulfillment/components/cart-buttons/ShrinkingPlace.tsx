import { type ReactNode, type Ref, useEffect } from 'react';
import { StyleSheet, type View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

export interface PlaceProps {
  ref: Ref<View>;
  isNarrow: boolean;
  children: ReactNode;
}

/** Makes room for the number beside it. A file of its own, so that no shelf loads what moves it. */
export function ShrinkingPlace({ ref, isNarrow, children }: PlaceProps) {
  const width = useSharedValue(isNarrow ? 50 : 100);
  useEffect(() => {
    width.value = withSpring(isNarrow ? 50 : 100, { damping: 20, overshootClamping: true });
  }, [isNarrow, width]);
  const grown = useAnimatedStyle(() => ({ width: `${width.value}%` }));
  return (
    <Animated.View ref={ref} style={[styles.place, grown]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ place: { flexShrink: 1 } });
