import { useEffect, useLayoutEffect, useState } from 'react';

interface Tap {
  /** When it began, by `performance.now()`. */
  at: number;
  /** NaN when nobody knows the place: it is near to every other. */
  x: number;
  y: number;
  /** Nobody could see yet what comes of the tap before. */
  isEarly?: boolean;
}

/** From the beginning of the first half to that of the second. */
const DOUBLE_TAP_MS = 600;
/** Whoever has to wait goes on pressing, and may find something else there. */
const EXTENDED_DOUBLE_TAP_MS = 1000;
/** Nobody sees any sooner that something has gone, and presses what has come. */
const REACTION_MS = 300;
/** Half the height of a button or row, and a little more. */
const MAX_DISTANCE = 40;

/** The newest tap, and what has come of it so far. With the next one all of this begins anew. */
let last = startTap({ at: -Infinity, x: NaN, y: Infinity });

function startTap(tap: Pick<Tap, 'at' | 'x' | 'y'>) {
  return { ...tap, effectAt: -Infinity, doubleTapWindow: DOUBLE_TAP_MS, isRepeatable: false };
}

/**
 * Notes that a tap begins, and answers whether nobody may hear of it: it is the second half of a double tap whose first
 * half has done something already, so that something else lies there now. A third one goes the same way.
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

/** Call it when a tap has opened, closed or chosen something. A second one on the same spot was not meant for what comes. */
export function ignoreSecondTap() {
  last.effectAt = performance.now();
  last.isRepeatable = false;
}

/** The same for whatever opens over something else: when it opens, and when it closes. */
export function useIgnoreSecondTap(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    ignoreSecondTap();
    return ignoreSecondTap;
  }, [isOpen]);
}

/**
 * The same for whatever is pressed: `onPress={ignoreDoubleTap(send)}`. Buttons, links and `NativeTouchable` do so by themselves.
 */
export const ignoreDoubleTap = (action?: () => void) => () => {
  action?.();
  if (!last.isRepeatable) ignoreSecondTap();
};

/** Call it when a tap counts each time, as on "+": the next one does, too, unless something has moved by then. */
export function allowRepeatedTaps() {
  last.isRepeatable = true;
}

/** Call it when a tap has hit a cover, or when what was pressed has gone after a while. */
export function extendDoubleTapWindow() {
  last.doubleTapWindow = EXTENDED_DOUBLE_TAP_MS;
}

/**
 * Call it as what was pressed begins to go, and what it returns once that has gone: something else may lie there by then.
 * Who has pressed again meanwhile may go on pressing.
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

/** Whether the second half of a double tap may still come. For a web page that opens: its taps get past the guard. */
export function useIsDoubleTapPending(): boolean {
  const [isExpected, setIsExpected] = useState(true);
  useEffect(() => {
    const left = Math.max(0, last.at + last.doubleTapWindow - performance.now());
    const timer = setTimeout(setIsExpected, left, false);
    return () => clearTimeout(timer);
  }, []);
  return isExpected;
}

/** Whoever has done something else since, such as typing, means the next tap, whatever comes of this one. */
export function forgetTap() {
  last.y = Infinity;
}

/** Whether something has opened, closed or been chosen since a moment, or since the last tap began. */
export const hadEffectSince = (moment = -Infinity) => last.effectAt > moment;
