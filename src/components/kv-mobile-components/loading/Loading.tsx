import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type View, type ViewProps } from 'react-native';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { extendDoubleTapWindow, useIgnoreSecondTap } from '@/platform/press/doubleTap';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { hideSiblings } from '@/platform/screen-reader';
import { colors } from '../colors/colors';
import { CustomIndicator } from './CustomIndicator';

/** Covers its parent while something is under way, for fingers and keys alike. */
export const Loading = ({ isLoading, ...others }: ViewProps & { isLoading: boolean }) =>
  isLoading ? <Layer {...others} /> : null;

/** A wait that is shorter needn't be spoken of. */
const LONG_MS = 1000;

function Layer({ style, ...others }: ViewProps) {
  const layer = useRef<View>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const duration = isMotionReduced() ? 0 : 150;
    Animated.timing(opacity, { toValue: 0.7, duration, useNativeDriver: hasNativeDriver }).start();
  }, [opacity]);
  useEffect(() => hideSiblings(layer), []);
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLong, LONG_MS, true);
    return () => clearTimeout(timer);
  }, []);
  useSpokenAlert(isLong && 'Loading');
  // Whoever presses the cover out of impatience doesn't mean what lies there once it has gone.
  useIgnoreSecondTap();
  return (
    <Animated.View
      ref={layer}
      testID="loading-component"
      role="progressbar"
      aria-label="Loading"
      onTouchStart={extendDoubleTapWindow}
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
    // Android draws raised neighbours, such as the panel with the main button, over whatever is raised less.
    elevation: 12,
    shadowColor: colors.transparent,
  },
});
