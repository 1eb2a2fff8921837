import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { ignoreSecondTap } from '@/platform/press/doubleTap';
import { focusScreen } from '@/platform/screen-reader/focusScreen';
import type { ScreenFrameProps } from './ScreenFrameProps';

// Off in a browser unless asked for: hidden tabs, and screens below others, would still be drawn.
enableScreens();

/** By then whoever knows a better place has given it the focus. */
const REFOCUS_DELAY_MS = 100;

/** A tab is on top, and so is the screen in it. */
const onTop = new Set<HTMLElement>();
const containsAnother = (frame: HTMLElement) =>
  [...onTop].some((other) => other !== frame && frame.contains(other));

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || !!focused.closest('[aria-hidden="true"], [inert]');

/** Where the Tab key has stopped last. */
interface FocusHistory {
  latest?: HTMLElement;
  /** The same outside of sheets and menus, which may have closed as they led to the next screen. */
  outsideDialogs?: HTMLElement;
}

const rememberFocus = (focusHistory: FocusHistory, { target }: FocusEvent) => {
  // A cover has the focus only while something loads.
  if (!(target instanceof HTMLElement) || target.tabIndex < 0) return;
  focusHistory.latest = target;
  if (!target.closest('dialog, [aria-modal="true"]')) focusHistory.outsideDialogs = target;
};

/**
 * Screens stay in the page below the one on top, where the Tab key would find them. The newest one gets the focus, and
 * the one below has it again where it was.
 */
export function ScreenFrame({ title, children }: ScreenFrameProps) {
  const frame = useRef<View>(null);
  const focusHistory = useRef<FocusHistory>({});
  const isOnTop = useIsFocused();
  const takeFocus = useEffectEvent((element: HTMLElement) => {
    const { latest, outsideDialogs } = focusHistory.current;
    for (const stop of [latest, outsideDialogs])
      // The whole screen has it as long as something covers the stop.
      if (isLost(document.activeElement) || document.activeElement === element)
        stop?.focus({ preventScroll: true });
    if (isLost(document.activeElement)) focusScreen(element, title);
  });
  // Also when it comes back: under an arrow that was pressed twice, there may be another button now.
  useLayoutEffect(ignoreSecondTap, [isOnTop]);

  useLayoutEffect(() => {
    const element = frame.current as unknown as HTMLElement;
    element.inert = !isOnTop;
    if (!isOnTop) return;
    takeFocus(element);
    // Below a screen that has just closed it isn't drawn yet, and what isn't drawn can't have the focus.
    const drawing = new ResizeObserver(([entry]) => {
      if (!entry?.contentRect.height) return;
      takeFocus(element);
      drawing.disconnect();
    });
    drawing.observe(element);
    // In the whole page, as the header isn't part of the frame.
    const listening = new AbortController();
    const { signal } = listening;
    document.addEventListener('focusin', (event) => rememberFocus(focusHistory.current, event), { signal });
    // What had it may go: an alert that came while its button was busy, or a failure once all is well.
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
  // The card of a full-window stack grows with what is in it: a long screen would end below the window, not scroll.
  frame: StyleSheet.absoluteFill,
});
