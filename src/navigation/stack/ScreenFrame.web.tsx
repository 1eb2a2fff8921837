import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { ignoreSecondTap } from '@/platform/press/doubleTap';
import { focusScreen } from '@/platform/screen-reader/focusScreen';
import type { ScreenFrameProps } from './ScreenFrameProps';

// Off by default in a browser. Hidden tabs and covered screens would then still be rendered.
enableScreens();

/** Gives other code time to set the focus itself. */
const REFOCUS_DELAY_MS = 100;

/** Several frames can be on top: a tab, and the screen in it. */
const onTop = new Set<HTMLElement>();
const containsAnother = (frame: HTMLElement) =>
  [...onTop].some((other) => other !== frame && frame.contains(other));

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || !!focused.closest('[aria-hidden="true"], [inert]');

/** The elements that had the focus last. */
interface FocusHistory {
  latest?: HTMLElement;
  /** Used when `latest` was in a sheet or a menu that has closed. */
  outsideDialogs?: HTMLElement;
}

const rememberFocus = (focusHistory: FocusHistory, { target }: FocusEvent) => {
  // A loading overlay takes the focus with a negative `tabIndex`. That doesn't count.
  if (!(target instanceof HTMLElement) || target.tabIndex < 0) return;
  focusHistory.latest = target;
  if (!target.closest('dialog, [aria-modal="true"]')) focusHistory.outsideDialogs = target;
};

/**
 * Covered screens stay in the page, so they are made inert: the Tab key must not reach them. A new screen gets the focus,
 * and after going back the focus returns to the element that had it.
 */
export function ScreenFrame({ title, children }: ScreenFrameProps) {
  const frame = useRef<View>(null);
  const focusHistory = useRef<FocusHistory>({});
  const isOnTop = useIsFocused();
  const takeFocus = useEffectEvent((element: HTMLElement) => {
    const { latest, outsideDialogs } = focusHistory.current;
    for (const stop of [latest, outsideDialogs])
      // `element` itself has the focus while the last element can't take it.
      if (isLost(document.activeElement) || document.activeElement === element)
        stop?.focus({ preventScroll: true });
    if (isLost(document.activeElement)) focusScreen(element, title);
  });
  // The second tap on a back button could press a button of the screen below it.
  useLayoutEffect(ignoreSecondTap, [isOnTop]);

  useLayoutEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    element.inert = !isOnTop;
    if (!isOnTop) return;
    takeFocus(element);
    // After going back, this screen may not be visible yet, and invisible elements can't take the focus.
    const drawing = new ResizeObserver(([entry]) => {
      if (!entry?.contentRect.height) return;
      takeFocus(element);
      drawing.disconnect();
    });
    drawing.observe(element);
    // On the document, because the header is outside of the frame.
    const listening = new AbortController();
    const { signal } = listening;
    document.addEventListener('focusin', (event) => rememberFocus(focusHistory.current, event), { signal });
    // The focused element may be removed from the page, such as a "Retry" button after it has worked.
    const regain = ({ target }: FocusEvent) => {
      const hasGone = target instanceof Node && !target.isConnected;
      if (hasGone && onTop.has(element) && !containsAnother(element)) takeFocus(element);
    };
    document.addEventListener('focusout', (event) => setTimeout(regain, REFOCUS_DELAY_MS, event), { signal });
    onTop.add(element);
    return () => {
      onTop.delete(element);
      listening.abort();
      drawing.disconnect();
    };
  }, [isOnTop]);

  return (
    <View ref={frame} style={styles.frame}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // A stack's card grows with its content, so without this a long screen wouldn't scroll.
  frame: StyleSheet.absoluteFill,
});
