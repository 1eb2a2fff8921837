import { useEffect, useMemo, useState } from 'react';
import { Animated, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hasNativeDriver } from '@/platform/motion';
import { PROMO_HEIGHT, useHeaderPromo } from '../components/CSHeaderPromo';

/** The height of the logo with the space above it. */
const NAME_HEIGHT = 37;

/** Hides the header when the customer scrolls down, and shows it when they scroll up. */
export function useCollapsingHeader() {
  const { top } = useSafeAreaInsets();
  const estimated = top + NAME_HEIGHT + (useHeaderPromo() ? PROMO_HEIGHT : 0);
  /** The estimated height is known before the first render. Larger texts need more, so the real height is measured. */
  const [measured, setMeasured] = useState({ estimated, height: estimated });
  const height = measured.estimated === estimated ? measured.height : estimated;
  const [offset] = useState(() => new Animated.Value(0));
  const distance = Math.max(height - top, 1);

  const header = useMemo(() => {
    // Ignores negative offsets, which occur when the customer pulls the page down.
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
      // On a phone, the native side moves the header, and JavaScript needs its position to handle presses on its
      // buttons. `diffClamp` computes that from the change since the last read, so it is read at each step.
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
        // The height is 0 while the page is hidden.
        if (nativeEvent.layout.height > 0) setMeasured({ estimated, height: nativeEvent.layout.height });
      },
    },
  };
}
