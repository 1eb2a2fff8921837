import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { focusOn } from '@/platform/screen-reader';

/** A reference for an element, and a function that moves the screen reader's focus there. */
export function useAccessibilityFocus<Element = View>() {
  const element = useRef<Element>(null);
  // On the next turn, so that an element drawn in this one can get the focus.
  const focus = useCallback(() => {
    setTimeout(() => focusOn(element), 0);
  }, []);
  return [element, focus] as const;
}
