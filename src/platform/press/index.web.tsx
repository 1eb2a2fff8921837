import { useEffect, useLayoutEffect, useState } from 'react';
import { forgetTap, hadEffectSince, ignoreSecondTap, registerTap } from './doubleTap';
import type { PressPlatform } from './types';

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
    isIgnored = registerTap({ at: event.timeStamp, x: event.clientX, y: event.clientY });
  // Keys and screen readers click without a press before it.
  if (!isIgnored || (event.type === 'click' && event.detail === 0)) return;
  event.stopImmediatePropagation();
  // Else a field would get the focus. A finger may still scroll.
  if (event.type === 'mousedown' || event.type === 'click') event.preventDefault();
}

const touchable = 'a, button, [tabindex="0"]';
let touched: HTMLElement | null | undefined;

/**
 * A browser clicks what lies under a finger as it goes, be it something that has come since it touched the screen. The app
 * has just heard that the finger goes, and hears of no click.
 */
function ignoreClickElsewhere({ target, changedTouches }: TouchEvent) {
  const { clientX, clientY } = changedTouches[0]!;
  // It may have moved a little, from a button's text to its edge.
  const pressed = (target as Element).closest(touchable) ?? (target as Element);
  const underFinger = document.elementFromPoint(clientX, clientY);
  touched = underFinger?.closest<HTMLElement>(touchable);
  const isStillThere = pressed.contains(underFinger);
  if (hadEffectSince() && !isStillThere) isIgnored = true;
}

/** Near the edge of a button, Chromium takes a neighbour for the target. The click goes to what the finger touched. */
function clickWhatWasTouched(event: PointerEvent) {
  if (event.pointerType !== 'touch' || !touched?.isConnected || touched.contains(event.target as Node))
    return;
  event.stopImmediatePropagation();
  event.preventDefault();
  touched.click();
}

/** Far from what fingers press. */
const keyboard = { x: -1000, y: 0 };

/** Enter or Space that is held, or pressed twice, counts once as well: by then something else may have the focus. */
function filterKey(event: KeyboardEvent) {
  const { key, target, repeat, timeStamp: at } = event;
  const isText = target instanceof HTMLTextAreaElement || (key === ' ' && target instanceof HTMLInputElement);
  if (isText || (key !== 'Enter' && key !== ' ')) return forgetTap();
  if (!registerTap({ at, ...keyboard }) && !repeat) return;
  event.stopImmediatePropagation();
  event.preventDefault();
}

export const PressGuard: PressPlatform['PressGuard'] = ({ children }) => {
  useEffect(() => {
    const listening = new AbortController();
    const beforeOthers = { capture: true, signal: listening.signal };
    for (const type of events) globalThis.addEventListener(type, filterTap, beforeOthers);
    globalThis.addEventListener('touchend', ignoreClickElsewhere, beforeOthers);
    globalThis.addEventListener('click', clickWhatWasTouched, beforeOthers);
    globalThis.addEventListener('keydown', filterKey, beforeOthers);
    globalThis.addEventListener('input', forgetTap, beforeOthers);
    return () => listening.abort();
  }, []);
  return children;
};

let isPressing = false;
const waiting = new Set<() => void>();

const begin = () => {
  isPressing = true;
};
const end = () =>
  // The click comes in the same turn.
  setTimeout(() => {
    isPressing = false;
    for (const show of waiting) show();
    waiting.clear();
  });

// A tap has these two as well, both at its end, and the field loses the focus between them.
addEventListener('mousedown', begin, true);
addEventListener('mouseup', end, true);
addEventListener('dragend', end, true);

/** A browser draws after each event. */
export const useActionAfterRender: PressPlatform['useActionAfterRender'] = (action) => action;

export const useValueAfterPress: PressPlatform['useValueAfterPress'] = (value) => {
  const [settled, setSettled] = useState(value);
  useLayoutEffect(() => {
    const show = () => setSettled(() => value);
    if (isPressing) waiting.add(show);
    else show();
    return () => void waiting.delete(show);
  }, [value]);
  useLayoutEffect(ignoreSecondTap, [settled]);
  return settled;
};
