import { useEffect, useLayoutEffect, useState } from 'react';
import { forgetTap, hadEffectSince, ignoreSecondTap, registerTap } from './doubleTap';
import type { PressPlatform } from './types';

/** All events of one tap. */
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

/** Whether the events of the current tap are kept from the app. */
let isIgnored = false;

function filterTap(event: UIEvent) {
  if (event instanceof PointerEvent && event.type === 'pointerdown' && event.isPrimary)
    isIgnored = registerTap({ at: event.timeStamp, x: event.clientX, y: event.clientY });
  // Keys and screen readers send a click without a press before it.
  if (!isIgnored || (event.type === 'click' && event.detail === 0)) return;
  event.stopImmediatePropagation();
  // Keeps a field from getting the focus. The default action of touch events stays, so a finger can still scroll.
  if (event.type === 'mousedown' || event.type === 'click') event.preventDefault();
}

const touchable = 'a, button, [tabindex="0"]';
let touched: HTMLElement | null | undefined;

/**
 * At the end of a touch, the browser clicks the element under the finger, even one that has only just appeared. The app
 * has already handled the end of the touch, so this click is ignored.
 */
function ignoreClickElsewhere({ target, changedTouches }: TouchEvent) {
  const { clientX, clientY } = changedTouches[0]!;
  // The finger may have moved a little, such as from a button's text to its edge.
  const touchedElement = (target as Element).closest(touchable) ?? (target as Element);
  const underFinger = document.elementFromPoint(clientX, clientY);
  touched = underFinger?.closest<HTMLElement>(touchable);
  const isStillThere = touchedElement.contains(underFinger);
  if (hadEffectSince() && !isStillThere) isIgnored = true;
}

/** Near the edge of a button, Chromium may click its neighbour. This clicks the element that the finger has touched. */
function clickTouched(event: PointerEvent) {
  if (event.pointerType !== 'touch' || !touched?.isConnected || touched.contains(event.target as Node))
    return;
  event.stopImmediatePropagation();
  event.preventDefault();
  touched.click();
}

/** A position that is far from every tap. */
const keyboard = { x: -1000, y: 0 };

/** Ignores repeated Enter and Space, from a held key or a second press: another element may have got the focus. */
function filterKey(event: KeyboardEvent) {
  const { key, target, repeat, timeStamp: pressTime } = event;
  const isText = target instanceof HTMLTextAreaElement || (key === ' ' && target instanceof HTMLInputElement);
  if (isText || (key !== 'Enter' && key !== ' ')) return forgetTap();
  if (!registerTap({ at: pressTime, ...keyboard }) && !repeat) return;
  event.stopImmediatePropagation();
  event.preventDefault();
}

export const PressGuard: PressPlatform['PressGuard'] = ({ children }) => {
  useEffect(() => {
    const listening = new AbortController();
    const options = { capture: true, signal: listening.signal };
    for (const type of events) globalThis.addEventListener(type, filterTap, options);
    globalThis.addEventListener('touchend', ignoreClickElsewhere, options);
    globalThis.addEventListener('click', clickTouched, options);
    globalThis.addEventListener('keydown', filterKey, options);
    globalThis.addEventListener('input', forgetTap, options);
    return () => listening.abort();
  }, []);
  return children;
};

let isPressing = false;
const deferred = new Set<() => void>();

const onPressStart = () => {
  isPressing = true;
};
const onPressEnd = () =>
  // Waits for the click event, which follows in the same task.
  setTimeout(() => {
    isPressing = false;
    for (const show of deferred) show();
    deferred.clear();
  });

// A tap sends both events at its end, and the field loses the focus between them.
addEventListener('mousedown', onPressStart, true);
addEventListener('mouseup', onPressEnd, true);
addEventListener('dragend', onPressEnd, true);

/** A browser renders after each event, so the action always has the latest state. */
export const useActionAfterRender: PressPlatform['useActionAfterRender'] = (action) => action;

export const useValueAfterPress: PressPlatform['useValueAfterPress'] = (value) => {
  const [shownValue, setShownValue] = useState(value);
  useLayoutEffect(() => {
    const show = () => setShownValue(() => value);
    if (isPressing) deferred.add(show);
    else show();
    return () => void deferred.delete(show);
  }, [value]);
  useLayoutEffect(ignoreSecondTap, [shownValue]);
  return shownValue;
};
