import { extendDoubleTapWindow, ignoreSecondTap, ignoreTapsUntilGone } from '../press/doubleTap';
import { scrollClearOfBars } from '../keyboard/addKeyboardSupport';
import { isFocusLost } from './focusScreen';
import type { ScreenReaderPlatform } from './types';

/** Where a browser's keyboard goes on once what had the focus is gone or covered. */

const hasFocus = (element: Element) => document.activeElement === element;

/** Where the Tab key stops among these elements: from the one that has the focus on, then back from there. */
function getNextStops(elements: HTMLElement[]) {
  const stops = elements.flatMap((element) => [
    ...element.querySelectorAll<HTMLElement>('[tabindex="0"], button, input, textarea'),
  ]);
  const current = stops.findIndex(hasFocus);
  return current < 0 ? [] : [...stops.slice(current), ...stops.slice(0, current).reverse()];
}

const takesFocus = (stop: HTMLElement) => {
  stop.focus({ preventScroll: true });
  // What was just disabled still has it, for the moment.
  return hasFocus(stop) && !stop.matches(':disabled');
};

export const keepFocus: ScreenReaderPlatform['keepFocus'] = () => {
  const ignoreTaps = ignoreTapsUntilGone();
  // Fingers have no place, and a field that comes next would bring up a phone's keyboard.
  const { activeElement } = document;
  if (!activeElement?.matches(':focus-visible')) return ignoreTaps;
  const neighbours = activeElement.parentElement!.children;
  const place = [...neighbours].indexOf(activeElement);
  // After the last line comes the one before it, not the tab bar.
  const nextStops = getNextStops([document.body]).filter((stop) => !stop.closest('[role="navigation"]'));
  // By then the line has gone, or the button can't be pressed any more, or another one stands in its place.
  const goOn = () => {
    const stops = [neighbours[place], ...nextStops].filter((stop) => stop instanceof HTMLElement);
    const hasLost = isFocusLost() || document.activeElement?.matches(':disabled');
    if (hasLost) {
      // Whoever goes on pressing Enter means what was there before.
      ignoreSecondTap();
      extendDoubleTapWindow();
    }
    // Also where it was kept: what has come above may have pushed it out of sight.
    const current = hasLost ? stops.find(takesFocus) : stops.find(hasFocus);
    current?.scrollIntoView({ block: 'nearest' });
    if (current) scrollClearOfBars(current);
  };
  // After the next frame: what follows an answer isn't drawn at once.
  return () => requestAnimationFrame(() => setTimeout(goOn));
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
    // What was pressed may be gone by now, such as a filter that was taken away.
    [opener, ...nextStops].some(takesFocus);
  };
};
