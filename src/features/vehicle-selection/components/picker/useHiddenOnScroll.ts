import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Distance of a floating button from the bottom. Up to there, scrolling doesn't move it. */
export const VIN_BUTTON_DISTANCE_FROM_BOTTOM = 40;

/** A floating button makes way while the customer scrolls down, and comes back when they look for something else. */
export function useHiddenOnScroll(isVisibleAtFirst: boolean) {
  const [isVisible, setIsVisible] = useState(isVisibleAtFirst);
  const lastOffset = useRef<number>(undefined);

  const show = useCallback(() => setIsVisible(true), []);
  const hide = useCallback(() => setIsVisible(false), []);
  const onScroll = useCallback(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = nativeEvent.contentOffset.y;
    const before = lastOffset.current;
    lastOffset.current = offset;
    if (before !== undefined && offset > VIN_BUTTON_DISTANCE_FROM_BOTTOM && offset !== before)
      setIsVisible(offset < before);
  }, []);

  return { isVisible, show, hide, onScroll };
}
