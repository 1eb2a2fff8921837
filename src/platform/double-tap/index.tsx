import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { noteTap } from './doubleTap';
import type { DoubleTapPlatform } from './types';

/** A busy phone hands a tap over late, so the clock can't say when it was: the second half may come a second after the first. */
const takeSecondHalf = ({
  nativeEvent: { pageX: x, pageY: y, timestamp: at, touches },
}: GestureResponderEvent) => touches.length < 2 && noteTap({ at, x, y });

export const DoubleTapGuard: DoubleTapPlatform['DoubleTapGuard'] = ({ children }) => (
  <View onStartShouldSetResponderCapture={takeSecondHalf} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
