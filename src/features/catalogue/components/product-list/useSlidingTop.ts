import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';

/** How high it is, until it is measured. */
const USUAL_HEIGHT = 117;

/**
 * What lies over the top of a list slides away as the customer scrolls down, and comes back on the way up. It moves
 * without drawing anything again. For a screen reader it stays in its place above the list.
 */
export function useSlidingTop() {
  const isFocused = useIsFocused();
  const isFixed = useScreenReaderEnabled();
  const [height, setHeight] = useState(USUAL_HEIGHT);
  const [offset] = useState(() => new Animated.Value(0));
  const position = useRef({ slid: 0, scrolled: 0 });

  const slideTo = useCallback(
    (slid: number) => {
      if (slid === position.current.slid) return;
      position.current.slid = slid;
      offset.setValue(slid);
    },
    [offset],
  );

  useEffect(() => {
    if (isFocused) slideTo(0);
  }, [isFocused, slideTo]);

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { y } = nativeEvent.contentOffset;
      if (y <= 0) return;
      const { slid, scrolled } = position.current;
      position.current.scrolled = y;
      slideTo(Math.min(Math.max(-height, slid - (y - scrolled)), 0));
    },
    [slideTo, height],
  );

  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const measured = Math.round(nativeEvent.layout.height);
    if (measured > 0) setHeight(measured);
  }, []);

  return { isFixed, space: isFixed ? 0 : height, offset, onScroll, onLayout };
}
