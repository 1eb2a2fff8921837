/*
 * Gives the components below it a function that sends a single dot from a point to the header's
 * cart. A call measures the cart, puts the dot at the start, then runs movement and fading side by
 * side. All flights share the same two animated values, so a new flight takes the dot over from
 * the one before.
 */
import { type PropsWithChildren, useCallback, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { shownCart } from '@/components/kv-mobile-components/header/shownCart';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { DOT_SIZE, FlyToCartContext, type Point } from './FlyToCartContext';

/** The distance of the header's cart from the edge of the screen. */
const CART_MARGIN = 16;

/** Wraps the whole app, because the dot moves over headers and open sheets. */
export function FlyToCartHost({ children }: PropsWithChildren) {
  const { width } = useWindowDimensions();
  // Made once by the initializer, so a new render doesn't replace a value that is moving.
  const [position] = useState(() => new Animated.ValueXY());
  const [opacity] = useState(() => new Animated.Value(0));

  const fly = useCallback(
    (from: Point) => {
      if (isMotionReduced()) return;
      shownCart.current?.measure((_x, _y, _width, height, _pageX, cartY) => {
        // With a width of 390, x is 390 - 16 - 16 = 358. A cart at 50 with a height of 24 gives y
        // = 50 + 4 = 54, which centres the dot on it.
        const toValue = { x: width - DOT_SIZE - CART_MARGIN, y: cartY + (height - DOT_SIZE) / 2 };
        const fade = (opaque: 0 | 1, delay: number, duration: number) =>
          Animated.timing(opacity, { toValue: opaque, delay, duration, useNativeDriver: hasNativeDriver });
        // Must come before the spring, which would otherwise start where the last flight ended.
        position.setValue(from);
        Animated.parallel([
          Animated.spring(position, { toValue, delay: 50, damping: 17, useNativeDriver: hasNativeDriver }),
          // The dot fades out after 375 ms, when it reaches the cart.
          Animated.sequence([fade(1, 100, 50), fade(0, 225, 300)]),
        ]).start();
      });
    },
    [opacity, position, width],
  );

  return (
    <FlyToCartContext.Provider value={fly}>
      <View style={styles.screen}>
        {children}
        <Animated.View
          aria-hidden
          testID="dot"
          style={[styles.dot, { opacity, transform: position.getTranslateTransform() }]}
        />
      </View>
    </FlyToCartContext.Provider>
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
