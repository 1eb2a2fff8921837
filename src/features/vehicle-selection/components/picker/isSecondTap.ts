import type { GestureResponderEvent } from 'react-native';

const LONGEST_PAUSE_MS = 300;
const LARGEST_DISTANCE = 24;

let last = { at: 0, x: 0, y: 0 };

/**
 * Whether a press is the second half of a double tap. The next list may be there before it, and the customer hasn't
 * chosen anything in that one yet.
 */
export function isSecondTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent): boolean {
  const { at, x, y } = last;
  last = { at: Date.now(), x: pageX, y: pageY };
  return last.at - at < LONGEST_PAUSE_MS && Math.hypot(pageX - x, pageY - y) < LARGEST_DISTANCE;
}
