import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { isSomethingUndrawn, noteUndrawn } from '../press/undrawn';
import { lastClick } from '../screen-reader/lastClick';
import { forgetTap, hasAnsweredSince, noteTap } from './doubleTap';
import type { DoubleTapPlatform } from './types';

/**
 * A busy phone hands a tap over late, so the clock can't say when it was, and several at once: who had pressed the way back
 * three times was three screens further.
 */
const takeSecondHalf = ({
  nativeEvent: { pageX: x, pageY: y, timestamp: at, touches },
}: GestureResponderEvent): boolean =>
  touches.length < 2 && noteTap({ at, x, y, isEarly: isSomethingUndrawn() || hasAnsweredSince(at) });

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
