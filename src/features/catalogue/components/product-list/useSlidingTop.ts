import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import {
  Animated,
  type FocusEvent,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useScreenReaderEnabled } from '@/components/kv-mobile-components/hooks/useScreenReaderEnabled';
import { isKeyboardFocus } from '@/platform/keyboard';
import type { useListPhase } from './useListPhase';

/** How high it is, until it is measured. */
const USUAL_HEIGHT = 117;

/**
 * What lies over the top of a list slides away as the customer scrolls down, and comes back on the way up. It moves
 * without drawing anything again. The Tab key brings it back too. For a screen reader it stays above the list, and for
 * everybody above what comes in the list's place.
 */
export function useSlidingTop(phase: ReturnType<typeof useListPhase>) {
  const isFixed = useScreenReaderEnabled() || phase !== 'list';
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

  useEffect(() => slideTo(0), [phase, slideTo]);
  useFocusEffect(useCallback(() => slideTo(0), [slideTo]));

  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const y = Math.max(nativeEvent.contentOffset.y, 0);
      const { slid, scrolled } = position.current;
      position.current.scrolled = y;
      // At the top its place is empty without it, however few steps led there.
      slideTo(y === 0 ? 0 : Math.min(Math.max(-height, slid - (y - scrolled)), 0));
    },
    [slideTo, height],
  );

  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const measured = Math.round(nativeEvent.layout.height);
    if (measured > 0) setHeight(measured);
  }, []);

  const onFocus = (event: FocusEvent) => {
    // Under a finger nothing may move.
    if (isKeyboardFocus(event)) slideTo(0);
  };

  return { isFixed, space: isFixed ? 0 : height, offset, onScroll, top: { onLayout, onFocus } };
}
