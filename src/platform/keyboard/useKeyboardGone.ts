import { useEffect, useEffectEvent } from 'react';
import { useKeyboardHeight } from '.';

/**
 * For a field that shows or hides something while it has the focus. The Back key of a phone puts the keyboard away and
 * leaves the focus there, and a press beside the field then takes it away no more.
 */
export function useKeyboardGone(leaveField: () => void) {
  const isShown = useKeyboardHeight() > 0;
  const leave = useEffectEvent(leaveField);
  useEffect(() => {
    if (!isShown) leave();
  }, [isShown]);
}
