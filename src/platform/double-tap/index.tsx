import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { isSomethingUndrawn, noteUndrawn } from '../press/undrawn';
import { lastClick } from '../screen-reader/lastClick';
import { forgetTap, hasAnsweredSince, noteTap } from './doubleTap';
import type { DoubleTapPlatform } from './types';

/** No phone is busy for longer. A tap that seems older goes by another clock, and would count as early for ever. */
const LONGEST_DELAY_MS = 5000;

/**
 * A busy phone hands a tap over late, so the clock can't say when it was, and several at once: who had pressed the way back
 * three times was three screens further.
 */
function takeSecondHalf({ nativeEvent }: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y, timestamp, touches } = nativeEvent;
  const now = performance.now();
  const at = Math.abs(now - timestamp) < LONGEST_DELAY_MS ? timestamp : now;
  return touches.length < 2 && noteTap({ at, x, y, isEarly: isSomethingUndrawn() || hasAnsweredSince(at) });
}

/** All fields tell it of their texts, though React Native's types don't know that. */
const afterOthers = {
  onTouchEnd: noteUndrawn,
  onChange: () => {
    forgetTap();
    noteUndrawn();
  },
};

const beforeOthers = {
  onStartShouldSetResponderCapture: takeSecondHalf,
  onClickCapture: ({ target }: GestureResponderEvent) => {
    lastClick.target = target;
  },
};

export const DoubleTapGuard: DoubleTapPlatform['DoubleTapGuard'] = ({ children }) => (
  <View {...beforeOthers} {...afterOthers} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
