import { useLayoutEffect } from 'react';

interface Tap {
  /** When it began, in milliseconds. */
  at: number;
  /** NaN when nobody knows the place: it is near to every other. */
  x: number;
  y: number;
}

/** From the beginning of the first half to that of the second. */
const LONGEST_PAUSE_MS = 600;
/** Whoever has to wait goes on pressing, and may find something else there. */
const IMPATIENT_PAUSE_MS = 1000;
/** Half the height of a button or row, and a little more. */
const LARGEST_DISTANCE = 40;

let last: Tap | undefined;
let hasAnswered = false;
let longestPause = LONGEST_PAUSE_MS;

const belongTogether = (first: Tap, second: Tap) =>
  second.at - first.at < longestPause &&
  !(Math.hypot(second.x - first.x, second.y - first.y) > LARGEST_DISTANCE);

/**
 * Notes a tap, and answers whether nobody may hear of it: it is the second half of a double tap whose first half has done
 * something already, so that something else lies there now.
 */
export function isSecondHalf(tap: Tap): boolean {
  const isSecond = hasAnswered && !!last && belongTogether(last, tap);
  last = tap;
  hasAnswered = isSecond;
  longestPause = LONGEST_PAUSE_MS;
  return isSecond;
}

/** Whether something has opened, closed or been chosen since the last tap began. */
export const hasAnsweredMeanwhile = () => hasAnswered;

/** Whoever has done something else since means the next one. */
export function forgetTap() {
  last = undefined;
}

/** Call it when a tap has opened, closed or chosen something. A second one on the same spot was not meant for what comes. */
export function ignoreSecondTap() {
  hasAnswered = true;
}

/** The same for whatever opens over something else: when it opens, and when it closes. */
export function useIgnoredSecondTap(isOpen = true) {
  useLayoutEffect(() => {
    if (!isOpen) return;
    ignoreSecondTap();
    return ignoreSecondTap;
  }, [isOpen]);
}

/** Call it when a tap has hit a cover, or when what was pressed has gone after a while. */
export function expectImpatience() {
  longestPause = IMPATIENT_PAUSE_MS;
}
