import { useEffect, useMemo, useRef, useState } from 'react';
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native';
import { useValueAfterPress } from '@/platform/press';

/** As `onLayout` gives it, or as it was measured. */
type FieldLayoutEvent = { nativeEvent: Pick<LayoutChangeEvent['nativeEvent'], 'layout'> };

const nowhere: LayoutRectangle = { x: 0, y: 0, width: 0, height: 0 };

/**
 * What a form tells the list of addresses: whether somebody is at the street field, and where that is. Each function may be
 * called for every field, and is told first whether it is the street's.
 */
export function useAddressLookup() {
  const [isFocused, setIsFocused] = useState(false);
  const [addressFieldLayout, setLayout] = useState(nowhere);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);

  const actions = useMemo(
    () => ({
      onFocusAddress: (isStreet: boolean) => {
        if (!isStreet) return;
        clearTimeout(leaving.current);
        setIsFocused(true);
      },
      // The focus may only go over to the list.
      onBlurAddress: (isStreet: boolean) => {
        if (isStreet) leaving.current = setTimeout(() => setIsFocused(false));
      },
      onLayoutAddress: (isStreet: boolean, { nativeEvent }: FieldLayoutEvent) => {
        if (isStreet) setLayout(nativeEvent.layout);
      },
    }),
    [],
  );

  // A press on the list takes the focus from the field first.
  return { ...actions, hideAddressLookup: useValueAfterPress(!isFocused), addressFieldLayout };
}
