import { useCallback, useRef } from 'react';
import type { View } from 'react-native';
import { focusOn } from '@/platform/screen-reader';

/** Returns a ref for an element, and a function that moves the screen reader's focus to it. */
export function useAccessibilityFocus<Element = View>() {
  const element = useRef<Element>(null);
  // Runs on the next tick, when an element rendered in this one exists.
  const focus = useCallback(() => {
    setTimeout(() => focusOn(element), 0);
  }, []);
  return [element, focus] as const;
}
