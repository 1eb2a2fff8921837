import { HeaderHeightContext } from '@react-navigation/elements';
import { type PropsWithChildren, useCallback, useContext } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { DOT_SIZE, DotContext, type Point } from './DotContext';

/** From the middle of the header's cart to the edge of the screen. */
const CART_MARGIN = 16;

/** Goes around a screen whose button sends a part into the cart. The dot flies above all of it, and catches no touch. */
export function DotHost({ children }: PropsWithChildren) {
  const { width } = useWindowDimensions();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  const isStill = useReducedMotion();
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const opacity = useSharedValue(0);

  const fly = useCallback(
    (from: Point) => {
      if (isStill) return;
      x.set(from.x);
      y.set(from.y);
      x.set(withDelay(50, withSpring(width - DOT_SIZE - CART_MARGIN, { damping: 17 })));
      y.set(withDelay(50, withSpring(headerHeight, { damping: 20, stiffness: 30 })));
      // Seen from 100 ms on, and gone soon after 375 ms.
      opacity.set(
        withSequence(withDelay(100, withTiming(1, { duration: 200 })), withDelay(75, withTiming(0))),
      );
    },
    [headerHeight, isStill, opacity, width, x, y],
  );
  const place = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));

  return (
    <DotContext.Provider value={fly}>
      <View style={styles.screen}>
        {children}
        <Animated.View aria-hidden style={[styles.dot, place]} />
      </View>
    </DotContext.Provider>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  dot: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE,
    backgroundColor: colors.black,
    pointerEvents: 'none',
  },
});
