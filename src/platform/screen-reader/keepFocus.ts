import { extendDoubleTapWindow, ignoreSecondTap, ignoreTapsUntilGone } from '../press/doubleTap';
import { scrollClearOfBars } from '../keyboard/addKeyboardSupport';
import { isFocusLost } from './focusScreen';
import type { ScreenReaderPlatform } from './types';

/** Moves a browser's keyboard focus when the focused element disappears or is covered. */

const hasFocus = (element: Element) => document.activeElement === element;

/** The tab stops in these elements: from the focused one forwards, then from there backwards. */
function getNextStops(elements: HTMLElement[]) {
  const stops = elements.flatMap((element) => [
    ...element.querySelectorAll<HTMLElement>('[tabindex="0"], button, input, textarea'),
  ]);
  const current = stops.findIndex(hasFocus);
  return current < 0 ? [] : [...stops.slice(current), ...stops.slice(0, current).reverse()];
}

const tryFocus = (stop: HTMLElement) => {
  stop.focus({ preventScroll: true });
  // An element that was just disabled still has the focus for a moment.
  return hasFocus(stop) && !stop.matches(':disabled');
};

export const keepFocus: ScreenReaderPlatform['keepFocus'] = () => {
  const ignoreTaps = ignoreTapsUntilGone();
  // Touch doesn't need the focus, and focusing a field would open a phone's keyboard.
  const { activeElement } = document;
  if (!activeElement?.matches(':focus-visible')) return ignoreTaps;
  const neighbours = activeElement.parentElement!.children;
  const index = [...neighbours].indexOf(activeElement);
  // After the last line, the focus goes to the line before it, not to the tab bar.
  const nextStops = getNextStops([document.body]).filter((stop) => !stop.closest('[role="navigation"]'));
  // The element is gone, disabled or replaced by now.
  const moveFocus = () => {
    const stops = [neighbours[index], ...nextStops].filter((stop) => stop instanceof HTMLElement);
    const hasLostFocus = isFocusLost() || document.activeElement?.matches(':disabled');
    if (hasLostFocus) {
      // Further presses of Enter are meant for the old element.
      ignoreSecondTap();
      extendDoubleTapWindow();
    }
    // Scrolls even if the element has kept the focus, as new content above may have pushed it out of view.
    const current = hasLostFocus ? stops.find(tryFocus) : stops.find(hasFocus);
    current?.scrollIntoView({ block: 'nearest' });
    if (current) scrollClearOfBars(current);
  };
  // Waits for the next frame, as the change may not be rendered yet.
  return () => requestAnimationFrame(() => setTimeout(moveFocus));
};

export const hideSiblings: ScreenReaderPlatform['hideSiblings'] = ({ current: cover }) => {
  if (!(cover instanceof HTMLElement)) return () => {};
  const opener = document.activeElement;
  const neighbours = [...(cover.parentElement?.children ?? [])].filter(
    (element): element is HTMLElement =>
      element instanceof HTMLElement && element !== cover && !element.inert,
  );
  const nextStops = getNextStops(neighbours);
  if (neighbours.some((element) => element.contains(opener))) {
    cover.tabIndex = -1;
    cover.style.outline = 'none';
    cover.focus({ preventScroll: true });
  }
  for (const element of neighbours) element.inert = true;

  return () => {
    for (const element of neighbours) element.inert = false;
    const isFocusFree = isFocusLost() || cover.contains(document.activeElement);
    if (!isFocusFree || !(opener instanceof HTMLElement)) return;
    // The opener may be gone by now, such as a filter that was removed.
    [opener, ...nextStops].some(tryFocus);
  };
};
