import type { BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type RefObject, useCallback, useEffect, useRef } from 'react';
import {
  type FocusEvent,
  type HostInstance,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
  type View,
} from 'react-native';

export type SheetScroller = BottomSheetScrollViewMethods & Pick<View, 'measureInWindow'>;

interface CoveredHeights {
  /** How much of the window the keyboard covers. Some browsers resize the window instead. */
  keyboardHeight: number;
  footerHeight: number;
}

/** The distance between the focused field and the keyboard, or the footer if the window was resized. */
const KEYBOARD_MARGIN = 165;
const FOOTER_MARGIN = 16;
/** After this time the sheet has resized. */
const DELAY_MS = 350;

/** Keeps the focused field visible. Returns handlers for the scroll view. */
export function useKeepFieldVisible(
  scroller: RefObject<SheetScroller | null>,
  { keyboardHeight, footerHeight }: CoveredHeights,
) {
  const field = useRef<HostInstance>(null);
  const offset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const margin = keyboardHeight > 0 ? KEYBOARD_MARGIN : footerHeight + FOOTER_MARGIN;

  const showField = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      scroller.current?.measureInWindow((_left, top, _width, height) => {
        const end = top + height - keyboardHeight;
        field.current?.measureInWindow((_fieldLeft, fieldTop, _fieldWidth, fieldHeight) => {
          const missing = fieldTop + fieldHeight + margin - end;
          if (missing > 0) scroller.current?.scrollTo({ y: offset.current + missing });
        });
      });
    }, DELAY_MS);
  }, [scroller, keyboardHeight, margin]);

  const visibleHeight = useWindowDimensions().height - keyboardHeight;
  const lastVisibleHeight = useRef(visibleHeight);
  useEffect(() => {
    if (visibleHeight < lastVisibleHeight.current) showField();
    lastVisibleHeight.current = visibleHeight;
    return () => clearTimeout(timer.current);
  }, [visibleHeight, showField]);

  return {
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      offset.current = nativeEvent.contentOffset.y;
    },
    onFocus: ({ target }: FocusEvent) => {
      field.current = target as unknown as HostInstance;
      if (keyboardHeight > 0) showField();
    },
  };
}
