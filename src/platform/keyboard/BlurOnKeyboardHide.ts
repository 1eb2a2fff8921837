import { useEffect, useRef } from 'react';
import { useAppState } from '../app-state/useAppState';
import { getFocusedField, useIsKeyboardShown } from '.';

/** Android hides one keyboard before it shows another, such as for a password or for dictation. */
const KEYBOARD_CHANGE_MS = 500;

/**
 * Android's Back key hides the keyboard but leaves the focus in the field. Then the field's error wouldn't
 * show, and views that are only for typing would stay open. So this also removes the focus. While the app is
 * in the background, the field keeps it, as the keyboard returns with the app.
 */
export function BlurOnKeyboardHide() {
  const isShown = useIsKeyboardShown();
  const isActive = useAppState() === 'active';
  const wasShown = useRef(false);
  useEffect(() => {
    const hasGone = wasShown.current && !isShown;
    wasShown.current = isShown;
    if (!hasGone || !isActive) return;
    const field = getFocusedField();
    const timer = setTimeout(() => field?.blur(), KEYBOARD_CHANGE_MS);
    return () => clearTimeout(timer);
  }, [isShown, isActive]);
  return null;
}
