import { useEffect, useState } from 'react';
import { Animated, StyleSheet, type ViewProps } from 'react-native';
import { hasNativeDriver } from '@/platform/motion';
import { colors } from '../colors/colors';
import { CustomIndicator } from './CustomIndicator';

/** Covers its parent while something is under way. */
export const Loading = ({ isLoading, ...others }: ViewProps & { isLoading: boolean }) =>
  isLoading ? <Layer {...others} /> : null;

function Layer({ style, ...others }: ViewProps) {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 0.7, duration: 150, useNativeDriver: hasNativeDriver }).start();
  }, [opacity]);
  return (
    <Animated.View
      testID="loading-component"
      role="progressbar"
      aria-label="Loading"
      {...others}
      style={[styles.layer, { opacity }, style]}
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
