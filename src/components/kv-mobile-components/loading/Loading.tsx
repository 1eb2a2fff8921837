import { useEffect } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { colors } from '../colors/colors';
import { CustomIndicator } from './CustomIndicator';

/** Covers its parent while something is under way. */
export const Loading = ({ isLoading, ...others }: ViewProps & { isLoading: boolean }) =>
  isLoading ? <Layer {...others} /> : null;

function Layer({ style, ...others }: ViewProps) {
  const opacity = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  useEffect(() => {
    opacity.set(withTiming(0.7, { duration: 150 }));
  }, [opacity]);
  return (
    <Animated.View
      testID="loading-component"
      role="progressbar"
      aria-label="Loading"
      {...others}
      style={[styles.layer, fade, style]}
    >
      <CustomIndicator />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
});
