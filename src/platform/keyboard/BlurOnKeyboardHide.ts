import { useEffect, useRef } from 'react';
import { useAppState } from '../app-state/useAppState';
import { getFocusedField, useIsKeyboardShown } from '.';

/** A phone that changes keyboards, as some do for a password or for dictation, hides one before it shows the other. */
const CHANGE_MS = 500;

/**
 * The Back key of a phone puts the keyboard away and leaves the focus in the field. That would neither say what is wrong
 * with its text, while the form's button stays grey, nor take away what it shows only to whoever is typing. So the focus
 * goes as well. Who looks something up in another app finds it again, as the keyboard then comes back by itself.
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
    const change = setTimeout(() => field?.blur(), CHANGE_MS);
    return () => clearTimeout(change);
  }, [isShown, isActive]);
  return null;
}
