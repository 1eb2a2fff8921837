import { useEffect, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hasNativeDriver } from '@/platform/motion';
import { PROMO_HEIGHT, useHeaderPromo } from '../components/CSHeaderPromo';

/** Of the shop's name with the space above it. */
const NAME_HEIGHT = 37;

/** Hides the header as the customer scrolls down, and brings it back as soon as they scroll up, wherever they are. */
export function useCollapsingHeader() {
  const { top } = useSafeAreaInsets();
  const usual = top + NAME_HEIGHT + (useHeaderPromo() ? PROMO_HEIGHT : 0);
  /** Larger texts need more. It is known before the first picture what there usually is. */
  const [measured, setMeasured] = useState({ usual, height: usual });
  const height = measured.usual === usual ? measured.height : usual;
  const [offset] = useState(() => new Animated.Value(0));
  const distance = Math.max(height - top, 1);

  const header = useMemo(() => {
    // Pulled below its top, the list doesn't count as scrolled.
    const scrolled = offset.interpolate({
      inputRange: [0, 1],
      outputRange: [0, 1],
      extrapolateLeft: 'clamp',
    });
    const hidden = Animated.diffClamp(scrolled, 0, distance);
    const inputRange = [0, distance];
    return {
      translateY: hidden.interpolate({ inputRange, outputRange: [0, -distance] }),
      opacity: hidden.interpolate({ inputRange, outputRange: [1, 0] }),
    };
  }, [offset, distance]);

  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: hasNativeDriver }),
  );

  const [isScrolled, setScrolled] = useState(false);
  useEffect(() => {
    const listener = offset.addListener(({ value }) => {
      setScrolled(value > 0);
      // A phone moves the header by itself. JavaScript works out where its buttons are, and loses presses on them unless
      // it has been asked at each step: it only knows how far the page has moved since the last time.
      JSON.stringify(header.translateY);
    });
    return () => offset.removeListener(listener);
  }, [offset, header]);

  return {
    height,
    onScroll,
    isScrolled,
    header: {
      ...header,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        // A hidden page has no height.
        if (nativeEvent.layout.height > 0) setMeasured({ usual, height: nativeEvent.layout.height });
      },
    },
  };
}
