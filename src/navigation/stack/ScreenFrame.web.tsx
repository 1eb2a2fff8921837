import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { ignoreSecondTap } from '@/platform/double-tap/doubleTap';
import { focusOnce } from '@/platform/screen-reader/focusOnce';
import type { ScreenFrameProps } from './ScreenFrameProps';

// Off in a browser unless asked for: hidden tabs, and screens below others, would still be drawn.
enableScreens();

/** By then a dialog that has led here is gone, and the focus with it. */
const DIALOG_MS = 600;

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || !!focused.closest('[aria-hidden="true"], [inert]');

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
    const timer = setTimeout(takeFocus, DIALOG_MS, element);
    return () => {
      drawing.disconnect();
      clearTimeout(timer);
    };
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
