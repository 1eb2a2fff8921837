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

/** Used until the height is measured. */
const DEFAULT_HEIGHT = 117;

/**
 * The header over the list slides away when the customer scrolls down, and returns when they scroll up or when the
 * keyboard focus enters it. The movement causes no render. With a screen reader, or while there is no list, the
 * header is fixed above the content.
 */
export function useSlidingHeader(phase: ReturnType<typeof useListPhase>) {
  const isFixed = useScreenReaderEnabled() || phase !== 'list';
  const [height, setHeight] = useState(DEFAULT_HEIGHT);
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
      // At the top of the list, the header is always visible, because its space would be empty.
      slideTo(y === 0 ? 0 : Math.min(Math.max(-height, slid - (y - scrolled)), 0));
    },
    [slideTo, height],
  );

  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const measured = Math.round(nativeEvent.layout.height);
    if (measured > 0) setHeight(measured);
  }, []);

  const onFocus = (event: FocusEvent) => {
    // A press also sets the focus, and the header must not move under the finger.
    if (isKeyboardFocus(event)) slideTo(0);
  };

  return {
    isFixed,
    coveredHeight: isFixed ? 0 : height,
    offset,
    onScroll,
    headerProps: { onLayout, onFocus },
  };
}
