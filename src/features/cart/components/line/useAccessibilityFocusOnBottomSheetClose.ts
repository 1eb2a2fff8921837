import { useRef } from 'react';
import { useAccessibilityFocus } from '@/components/kv-mobile-components/hooks/useAccessibilityFocus';
import { useOnReturn } from '@/navigation/useOnReturn';

/** Returns the focus of the screen reader to the element that opened a sheet, after the sheet has closed. */
export function useAccessibilityFocusOnBottomSheetClose() {
  const [element, focus] = useAccessibilityFocus();
  const hasOpened = useRef(false);

  useOnReturn(() => {
    if (hasOpened.current) focus();
    hasOpened.current = false;
  });

  const setHasBottomSheetOpened = (value: boolean) => {
    hasOpened.current = value;
  };
  return { element, setHasBottomSheetOpened };
}
