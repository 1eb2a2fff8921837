import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { ignoreSecondTap } from '@/platform/double-tap/doubleTap';
import type { ScreenFrameProps } from './ScreenFrameProps';

// Off in a browser unless asked for: hidden tabs, and screens below others, would still be drawn.
enableScreens();

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || !!focused.closest('[aria-hidden="true"], [inert]');

/**
 * Only for the moment: a press beside a button would put the focus here too, and arrow keys would scroll nothing.
 * Without a name, a screen reader would read out the whole screen.
 */
function focusOnce(element: HTMLElement, name: string) {
  const attributes = { role: 'group', 'aria-label': name, tabindex: '-1' };
  const listening = new AbortController();
  const release = () => {
    Object.keys(attributes).forEach((attribute) => element.removeAttribute(attribute));
    listening.abort();
  };
  Object.entries(attributes).forEach(([attribute, value]) => element.setAttribute(attribute, value));
  element.style.outline = 'none';
  element.focus({ preventScroll: true });
  if (document.activeElement !== element) return release();
  element.addEventListener('blur', release, listening);
  element.addEventListener('pointerdown', release, listening);
}

/**
 * Screens stay in the page below the one on top, where the Tab key would find them. The newest one gets the focus, and
 * the one below has it again where it was.
 */
export function ScreenFrame({ title, children }: ScreenFrameProps) {
  const frame = useRef<View>(null);
  const lastFocused = useRef<HTMLElement>(null);
  const isOnTop = useIsFocused();
  const takeFocus = useEffectEvent((element: HTMLElement) => {
    if (!isLost(document.activeElement)) return;
    lastFocused.current?.focus({ preventScroll: true });
    if (isLost(document.activeElement)) focusOnce(element, title);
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
    return () => drawing.disconnect();
  }, [isOnTop]);

  return (
    <View
      ref={frame}
      onFocus={({ target }) => {
        lastFocused.current = target as unknown as HTMLElement;
      }}
      style={styles.frame}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  // The card of a full-window stack grows with what is in it: a long screen would end below the window, not scroll.
  frame: StyleSheet.absoluteFill,
});
