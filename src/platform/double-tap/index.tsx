import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { noteTap } from './doubleTap';
import type { DoubleTapPlatform } from './types';

const takeSecondHalf = ({ nativeEvent: { pageX: x, pageY: y, touches } }: GestureResponderEvent) =>
  touches.length < 2 && noteTap({ at: Date.now(), x, y });

export const DoubleTapGuard: DoubleTapPlatform['DoubleTapGuard'] = ({ children }) => (
  <View onStartShouldSetResponderCapture={takeSecondHalf} style={styles.fill}>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
