import { useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { useValueAfterPress } from '@/platform/press';

/** An `onLayout` event or a measured position. */
type FieldLayoutEvent = { nativeEvent: Pick<LayoutChangeEvent['nativeEvent'], 'layout'> };

const emptyLayout: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/**
 * Tracks the focus and the position of the street field for the list of suggestions. All fields of a form may call the
 * functions, and `isStreet` tells which one is the street.
 */
export function useAddressLookup() {
  const [isFocused, setIsFocused] = useState(false);
  const [addressFieldLayout, setLayout] = useState(emptyLayout);
  const blurTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(blurTimer.current), []);

  const actions = useMemo(
    () => ({
      onFocusAddress: (isStreet: boolean) => {
        if (!isStreet) return;
        clearTimeout(blurTimer.current);
        setIsFocused(true);
      },
      // The timeout lets the focus move from the field to the list.
      onBlurAddress: (isStreet: boolean) => {
        if (isStreet) blurTimer.current = setTimeout(() => setIsFocused(false));
      },
      onLayoutAddress: (isStreet: boolean, { nativeEvent }: FieldLayoutEvent) => {
        if (isStreet) setLayout(nativeEvent.layout);
      },
    }),
    [],
  );

  // A press on the list takes the focus from the field first, so the list stays open until the press is done.
  return { ...actions, hideAddressLookup: useValueAfterPress(!isFocused), addressFieldLayout };
}
