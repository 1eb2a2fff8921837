import { useLayoutEffect, useRef } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { lastClick } from '../screen-reader/lastClick';
import { forgetTap, hadEffectSince, ignoreSecondTap, registerTap } from './doubleTap';
import type { PressPlatform } from './types';
import { getPressTime } from './getPressTime';

let isRenderPending = false;

/**
 * Call this after input. A busy phone delivers several events at once, and React renders only after the last one. Until
 * then, the handlers still have the old state.
 */
function markRenderPending() {
  isRenderPending = true;
  queueMicrotask(() => {
    isRenderPending = false;
  });
}

/**
 * A busy phone delivers taps late and several at once, so their own timestamps count, not the clock. By the clock,
 * three quick taps on "back" would leave three screens.
 */
function captureSecondTap({ nativeEvent }: GestureResponderEvent): boolean {
  const { pageX: x, pageY: y, timestamp, touches } = nativeEvent;
  const pressTime = getPressTime(timestamp);
  return (
    touches.length < 2 &&
    registerTap({ at: pressTime, x, y, isEarly: isRenderPending || hadEffectSince(pressTime) })
  );
}

/** The change events of all fields bubble up to here, though React Native's types don't include that. */
const bubbleHandlers = {
  onTouchEnd: markRenderPending,
  onChange: () => {
    forgetTap();
    markRenderPending();
  },
};

const captureHandlers = {
  onStartShouldSetResponderCapture: captureSecondTap,
  onClickCapture: ({ target }: GestureResponderEvent) => {
    lastClick.target = target;
  },
};

export const PressGuard: PressPlatform['PressGuard'] = ({ children }) => (
  <View {...captureHandlers} {...bubbleHandlers} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });

export const useActionAfterRender: PressPlatform['useActionAfterRender'] = (action) => {
  const latest = useRef<typeof action>(undefined);
  useLayoutEffect(() => {
    latest.current = action;
    return () => {
      latest.current = undefined;
    };
  });
  return (event) => {
    if (!isRenderPending) return action?.(event);
    event?.persist();
    // React has queued its render before this microtask.
    queueMicrotask(() => latest.current?.(event));
  };
};

/** On a phone, a press on a button doesn't take the focus from a field, so nothing changes during the press. */
export const useValueAfterPress: PressPlatform['useValueAfterPress'] = (value) => {
  useLayoutEffect(ignoreSecondTap, [value]);
  return value;
};
