import { useEffect, useLayoutEffect, useState } from 'react';

interface Tap {
  /** The start of the tap, by `performance.now()`. */
  at: number;
  /** NaN when the position is unknown. The tap then counts as near every other one. */
  x: number;
  y: number;
  /** The effect of the previous tap wasn't visible yet when this one started. */
  isEarly?: boolean;
}

/** The longest time between the starts of the two taps. */
const DOUBLE_TAP_MS = 600;
/** Customers who have to wait keep tapping, and may hit the next content. */
const EXTENDED_DOUBLE_TAP_MS = 1000;
/** Nobody reacts faster to new content, so an earlier tap was meant for the old one. */
const REACTION_MS = 300;
/** A little more than half the height of a button or row. */
const MAX_DISTANCE = 40;

/** The latest tap and its effect. The next tap replaces both. */
let last = startTap({ at: -Infinity, x: NaN, y: Infinity });

function startTap(tap: Pick<Tap, 'at' | 'x' | 'y'>) {
  return { ...tap, effectAt: -Infinity, doubleTapWindow: DOUBLE_TAP_MS, isRepeatable: false };
}

/**
 * Registers the start of a tap, and returns whether to ignore it. The second tap of a double tap is ignored when the
 * first one had an effect, as other content may be there by now. So is a third one.
 */
export function registerTap({ isEarly = false, ...tap }: Tap): boolean {
  const isSoon = hadEffectSince() && tap.at - last.at < last.doubleTapWindow;
  const isElsewhere = Math.hypot(tap.x - last.x, tap.y - last.y) > MAX_DISTANCE;
  const isSecond = ((isEarly && !last.isRepeatable) || isSoon) && !isElsewhere;
  const { effectAt } = last;
  last = startTap(tap);
  if (isSecond) last.effectAt = effectAt;
  return isSecond;
}

/**
 * Call this when a tap has opened, closed or selected something. A second tap on the same spot wasn't meant for the new
 * content.
 */
export function ignoreSecondTap() {
  last.effectAt = performance.now();
  last.isRepeatable = false;
}

/** Calls `ignoreSecondTap` when an overlay opens, and when it closes. */
export function useIgnoreSecondTap(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    ignoreSecondTap();
    return ignoreSecondTap;
  }, [isOpen]);
}

/** Wraps a press handler: `onPress={ignoreDoubleTap(send)}`. Buttons, links and `NativeTouchable` already do this. */
export const ignoreDoubleTap = (action?: () => void) => () => {
  action?.();
  if (!last.isRepeatable) ignoreSecondTap();
};

/** Call this when every tap counts, as on "+". The next tap counts too, unless the content changes before it. */
export function allowRepeatedTaps() {
  last.isRepeatable = true;
}

/**
 * Lengthens the time in which taps are ignored. Call this when a tap hits a loading overlay, or when the pressed
 * element has disappeared after a delay.
 */
export function extendDoubleTapWindow() {
  last.doubleTapWindow = EXTENDED_DOUBLE_TAP_MS;
}

/**
 * Call this when the pressed element starts to disappear, and call the returned function when it is gone and another
 * element may be in its place. After further taps meanwhile, taps are ignored for longer.
 */
export function ignoreTapsUntilGone() {
  ignoreSecondTap();
  const tap = last;
  return () => {
    ignoreSecondTap();
    if (last !== tap) extendDoubleTapWindow();
    last.doubleTapWindow = Math.max(last.doubleTapWindow, last.effectAt - last.at + REACTION_MS);
  };
}

/** Whether a second tap may still follow. For web pages that open, as `PressGuard` doesn't see the taps in them. */
export function useIsDoubleTapPending(): boolean {
  const [isPending, setIsPending] = useState(true);
  useEffect(() => {
    const remaining = Math.max(0, last.at + last.doubleTapWindow - performance.now());
    const timer = setTimeout(setIsPending, remaining, false);
    return () => clearTimeout(timer);
  }, []);
  return isPending;
}

/** Call this after other input, such as typing: the next tap is then never ignored. */
export function forgetTap() {
  last.y = Infinity;
}

/** Whether the latest tap has had an effect, or has had one since a given time. */
export const hadEffectSince = (moment = -Infinity) => last.effectAt > moment;
