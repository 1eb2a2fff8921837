import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { noteTap } from './doubleTap';
import type { DoubleTapPlatform } from './types';

let isUndrawn = false;

/**
 * A busy phone hands a tap over late, so the clock can't say when it was, and several at once: who had pressed the way back
 * three times was three screens further.
 */
function takeSecondHalf({
  nativeEvent: { pageX: x, pageY: y, timestamp: at, touches },
}: GestureResponderEvent): boolean {
  if (touches.length > 1) return false;
  const isEarly = isUndrawn;
  isUndrawn = true;
  // React draws what comes of them once all that were handed over together are through.
  queueMicrotask(() => {
    isUndrawn = false;
  });
  return noteTap({ at, x, y, isEarly });
}

export const DoubleTapGuard: DoubleTapPlatform['DoubleTapGuard'] = ({ children }) => (
  <View onStartShouldSetResponderCapture={takeSecondHalf} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
