import { useLayoutEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { lastClick } from '../screen-reader/lastClick';
import { forgetTap, hadEffectSince, ignoreSecondTap, registerTap } from './doubleTap';
import type { PressPlatform } from './types';
import { getPressTime } from './getPressTime';

let isRenderPending = false;

/**
 * The customer has typed or pressed. A busy phone hands over several such events at once, and React draws what comes of
 * them only when all are through: until then the next one knows nothing of this one.
 */
function markRenderPending() {
  isRenderPending = true;
  queueMicrotask(() => {
    isRenderPending = false;
  });
}

/**
 * A busy phone hands a tap over late, so the clock can't say when it was, and several at once: who had pressed the way back
 * three times was three screens further.
 */
function captureSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y, timestamp, touches } = nativeEvent;
  const at = getPressTime(timestamp);
  return touches.length < 2 && registerTap({ at, x, y, isEarly: isRenderPending || hadEffectSince(at) });
}

/** All fields tell it of their texts, though React Native's types don't know that. */
const afterOthers = {
  onTouchEnd: markRenderPending,
  onChange: () => {
    forgetTap();
    markRenderPending();
  },
};

const beforeOthers = {
  onStartShouldSetResponderCapture: captureSecondTap,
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

export const useActionAfterRender: PressPlatform['useActionAfterRender'] = (action) => {
  const newest = useRef<typeof action>(undefined);
  useLayoutEffect(() => {
    newest.current = action;
    return () => {
      newest.current = undefined;
    };
  });
  return (event) => {
    if (!isRenderPending) return action?.(event);
    event?.persist();
    // React's own turn to draw comes before this one.
    queueMicrotask(() => newest.current?.(event));
  };
};

/** A phone leaves the focus where it is while a button is pressed. */
export const useValueAfterPress: PressPlatform['useValueAfterPress'] = (value) => {
  useLayoutEffect(ignoreSecondTap, [value]);
  return value;
};
