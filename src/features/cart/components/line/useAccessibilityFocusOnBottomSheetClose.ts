import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useAccessibilityFocus } from '@/components/kv-mobile-components/hooks/useAccessibilityFocus';

/** Gives the screen reader's focus back to what has opened a sheet, once that has closed. */
export function useAccessibilityFocusOnBottomSheetClose() {
  const isFocused = useIsFocused();
  const [element, focus] = useAccessibilityFocus();
  const hasOpened = useRef(false);

  useEffect(() => {
    if (!isFocused || !hasOpened.current) return;
    hasOpened.current = false;
    focus();
  }, [focus, isFocused]);

  const setHasBottomSheetOpened = (value: boolean) => {
    hasOpened.current = value;
  };
  return { element, setHasBottomSheetOpened };
}
