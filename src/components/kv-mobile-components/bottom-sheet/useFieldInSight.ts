import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import type { FocusEvent, HostInstance, NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';

export type SheetScroller = BottomSheetScrollViewMethods & Pick<View, 'measureInWindow'>;

/** How far above the keyboard the focused field comes to stand. */
const MARGIN = 165;
/** By then the sheet has made room. */
const DELAY_MS = 350;

/** Keeps the focused field clear of the keyboard. Gives handlers for the scroll view and for its content. */
export function useFieldInSight(scroller: RefObject<SheetScroller | null>, keyboardHeight: number) {
  const field = useRef<HostInstance>(null);
  const offset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  const showField = useCallback(() => {
    clearTimeout(timer.current);
    if (keyboardHeight === 0) return;
    timer.current = setTimeout(() => {
      scroller.current?.measureInWindow((_left, top, _width, height) => {
        const end = top + height - keyboardHeight;
        field.current?.measureInWindow((_fieldLeft, fieldTop, _fieldWidth, fieldHeight) => {
          const missing = fieldTop + fieldHeight + MARGIN - end;
          if (missing > 0) scroller.current?.scrollTo({ y: offset.current + missing });
        });
      });
    }, DELAY_MS);
  }, [scroller, keyboardHeight]);

  useEffect(() => {
    showField();
    return () => clearTimeout(timer.current);
  }, [showField]);

  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    onFocus: ({ target }: FocusEvent) => {
      field.current = target as unknown as HostInstance;
      showField();
    },
  };
}
