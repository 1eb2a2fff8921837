/*
 * Draws a parcel that falls into place, followed by a green disc with a checkmark. One animated
 * value running from 0 to 1 drives both parts, each reading its own stretch of it, so they can't
 * drift apart.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { Path, Svg } from '@/platform/svg';

/**
 * Milliseconds before the value starts to move.
 */
const DELAY_MS = 250;

const Drawing = ({ d, fill, stroke }: { d: string; fill: string; stroke?: string }) => (
  <Svg aria-hidden viewBox="0 0 170 170" width={170} height={170}>
    <Path d={d} fill={fill} stroke={stroke} strokeWidth={10} />
  </Svg>
);

/** A parcel drops, and is ticked off. Plays once. */
export function OrderPlaced() {
  // The lazy initialiser creates the value once and keeps it across renders. With reduced motion
  // it starts at its final 1, so the finished picture shows at once and the timing below has
  // nothing to change.
  const [progress] = useState(() => new Animated.Value(isMotionReduced() ? 1 : 0));
  useEffect(() => {
    const animation = Animated.timing(progress, {
      toValue: 1,
      delay: DELAY_MS,
      duration: 900,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    // Stops a run that is still going when the component unmounts.
    return () => animation.stop();
  }, [progress]);

  // Maps a stretch of the progress to a style value. For the drop, progress 0.25 in the range 0 to
  // 0.5 gives -20. At 0.8 clamping holds it at 0; without it the parcel would move on to 24.
  const between = (start: number, end: number, outputRange: number[]) =>
    progress.interpolate({ inputRange: [start, end], outputRange, extrapolate: 'clamp' });
  return (
    <View style={styles.box}>
      <Animated.View
        style={{
          opacity: between(0, 0.3, [0, 1]),
          transform: [{ translateY: between(0, 0.5, [-40, 0]) }],
        }}
      >
        <Drawing d="M30 62h110v76h-110zM24 44h122v18h-122zM77 44h16v40h-16z" fill={colors.orange2} />
      </Animated.View>
      <Animated.View
        style={[
          styles.tick,
          { opacity: between(0.5, 0.6, [0, 1]), transform: [{ scale: between(0.5, 1, [0.4, 1]) }] },
        ]}
      >
        <Drawing
          d="M122 92a32 32 0 1 0 0 64a32 32 0 1 0 0-64z"
          fill={colors.stateGreen}
          stroke={colors.white}
        />
        <View style={styles.tick}>
          <Drawing d="M107 125l11 11l20-22" fill="none" stroke={colors.white} />
        </View>
      </Animated.View>
    </View>
  );
}

/**
 * The tick style is used twice: it lays the disc over the parcel, and then the checkmark over the
 * disc.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: 170, height: 170 },
  tick: { position: 'absolute', top: 0, left: 0 },
});
