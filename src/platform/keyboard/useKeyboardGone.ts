import { useEffect, useEffectEvent, useRef } from 'react';
import { useKeyboardHeight } from '.';

/** A phone that changes keyboards, as some do for a password or for dictation, hides one before it shows the other. */
const CHANGE_MS = 500;

/**
 * For a field that shows or hides something while it has the focus. The Back key of a phone puts the keyboard away and
 * leaves the focus there, and a press beside the field then takes it away no more.
 */
export function useKeyboardGone(leaveField: () => void) {
  const isShown = useKeyboardHeight() > 0;
  const wasShown = useRef(false);
  const leave = useEffectEvent(leaveField);
  useEffect(() => {
    const hasGone = wasShown.current && !isShown;
    wasShown.current = isShown;
    if (!hasGone) return;
    const change = setTimeout(() => leave(), CHANGE_MS);
    return () => clearTimeout(change);
  }, [isShown]);
}
