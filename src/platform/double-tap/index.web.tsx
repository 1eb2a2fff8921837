import { useEffect } from 'react';
import { forgetTap, hasAnsweredMeanwhile, noteTap } from './doubleTap';
import type { DoubleTapPlatform } from './types';

/** All that a browser tells of one tap. */
const events = [
  'pointerdown',
  'touchstart',
  'touchmove',
  'pointerup',
  'touchend',
  'mousedown',
  'mouseup',
  'click',
] as const;

/** Whether the app hears nothing of the tap under way, or nothing more. */
let isIgnored = false;

function filterTap(event: UIEvent) {
  if (event instanceof PointerEvent && event.type === 'pointerdown' && event.isPrimary)
    isIgnored = noteTap({ at: event.timeStamp, x: event.clientX, y: event.clientY });
  // Keys and screen readers click without a press before it.
  if (!isIgnored || (event.type === 'click' && event.detail === 0)) return;
  event.stopImmediatePropagation();
  // Else a field would get the focus. A finger may still scroll.
  if (event.type === 'mousedown' || event.type === 'click') event.preventDefault();
}

/**
 * A browser clicks what lies under a finger as it goes, be it something that has come since it touched the screen. The app
 * has just heard that the finger goes, and hears of no click.
 */
function ignoreClickElsewhere({ target, changedTouches }: TouchEvent) {
  const { clientX, clientY } = changedTouches[0]!;
  // It may have moved a little, from a button's text to its edge.
  const pressed = (target as Element).closest('a, button, [tabindex="0"]') ?? (target as Element);
  const isStillThere = pressed.contains(document.elementFromPoint(clientX, clientY));
  if (hasAnsweredMeanwhile() && !isStillThere) isIgnored = true;
}

/** Far from what fingers press. */
const keyboard = { x: -1000, y: 0 };

/** Enter or Space that is held, or pressed twice, counts once as well: by then something else may have the focus. */
function filterKey(event: KeyboardEvent) {
  const { key, target, repeat, timeStamp: at } = event;
  const isText = target instanceof HTMLTextAreaElement || (key === ' ' && target instanceof HTMLInputElement);
  if (isText || (key !== 'Enter' && key !== ' ')) return forgetTap();
  if (!noteTap({ at, ...keyboard }) && !repeat) return;
  event.stopImmediatePropagation();
  event.preventDefault();
}

export const DoubleTapGuard: DoubleTapPlatform['DoubleTapGuard'] = ({ children }) => {
  useEffect(() => {
    const listening = new AbortController();
    const beforeOthers = { capture: true, signal: listening.signal };
    for (const type of events) globalThis.addEventListener(type, filterTap, beforeOthers);
    globalThis.addEventListener('touchend', ignoreClickElsewhere, beforeOthers);
    globalThis.addEventListener('keydown', filterKey, beforeOthers);
    globalThis.addEventListener('input', forgetTap, beforeOthers);
    return () => listening.abort();
  }, []);
  return children;
};
