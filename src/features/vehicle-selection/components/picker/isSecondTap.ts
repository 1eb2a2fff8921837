import type { GestureResponderEvent } from 'react-native';

const LONGEST_PAUSE_MS = 400;
const LARGEST_DISTANCE = 24;

let last = { at: 0, x: 0, y: 0 };

/**
 * Whether a press is the second half of a double tap. The next list may be there before it, and the customer hasn't
 * chosen anything in that one yet. Keys and screen readers press without a place, and never twice.
 */
export function isSecondTap(event?: GestureResponderEvent): boolean {
  const { pageX: x = NaN, pageY: y = NaN } = event?.nativeEvent ?? {};
  const before = last;
  last = { at: Date.now(), x, y };
  return last.at - before.at < LONGEST_PAUSE_MS && Math.hypot(x - before.x, y - before.y) < LARGEST_DISTANCE;
}
