import { useLayoutEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { lastClick } from '../screen-reader/lastClick';
import { forgetTap, hasAnsweredSince, ignoreSecondTap, noteTap } from './doubleTap';
import type { PressPlatform } from './types';
import { whenPressed } from './whenPressed';

let isUndrawn = false;

/**
 * The customer has typed or pressed. A busy phone hands over several such events at once, and React draws what comes of
 * them only when all are through: until then the next one knows nothing of this one.
 */
function noteUndrawn() {
  isUndrawn = true;
  queueMicrotask(() => {
    isUndrawn = false;
  });
}

/**
 * A busy phone hands a tap over late, so the clock can't say when it was, and several at once: who had pressed the way back
 * three times was three screens further.
 */
function takeSecondHalf({ nativeEvent }: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y, timestamp, touches } = nativeEvent;
  const at = whenPressed(timestamp);
  return touches.length < 2 && noteTap({ at, x, y, isEarly: isUndrawn || hasAnsweredSince(at) });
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

export const PressGuard: PressPlatform['PressGuard'] = ({ children }) => (
  <View {...beforeOthers} {...afterOthers} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });

export const useInformed: PressPlatform['useInformed'] = (action) => {
  const newest = useRef<typeof action>(undefined);
  useLayoutEffect(() => {
    newest.current = action;
    return () => {
      newest.current = undefined;
    };
  });
  return (event) => {
    if (!isUndrawn) return action?.(event);
    event?.persist();
    // React's own turn to draw comes before this one.
    queueMicrotask(() => newest.current?.(event));
  };
};

/** A phone leaves the focus where it is while a button is pressed. */
export const useSettled: PressPlatform['useSettled'] = (value) => {
  useLayoutEffect(ignoreSecondTap, [value]);
  return value;
};
