import { useCallback, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** Distance of the floating button from the bottom. Scrolling by less than that doesn't hide it. */
export const VIN_BUTTON_DISTANCE_FROM_BOTTOM = 40;

/** Hides a floating button while the customer scrolls down, and shows it again when they scroll up. */
export function useHideOnScroll(isVisibleAtFirst: boolean) {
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
