import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, type View, type ViewProps } from 'react-native';
import { useSpokenAlert } from '@/design-system/accessibility/useSpokenAlert';
import { extendDoubleTapWindow, useIgnoreSecondTap } from '@/platform/press/doubleTap';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { hideSiblings } from '@/platform/screen-reader';
import { colors } from '../colors/colors';
import { CustomIndicator } from './CustomIndicator';

/** Covers its parent while something is loading, and blocks touches and keys. */
export const Loading = ({ isLoading, ...others }: ViewProps & { isLoading: boolean }) =>
  isLoading ? <Layer {...others} /> : null;

/** Shorter waits aren't announced to screen readers. */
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
  // The second tap of an impatient double tap must not hit the content that appears when the overlay goes.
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
    // Android draws siblings with a higher elevation on top, such as the panel with the main button.
    elevation: 12,
    shadowColor: colors.transparent,
  },
});
