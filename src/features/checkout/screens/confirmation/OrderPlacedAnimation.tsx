/*
 * Draws a parcel dropping onto a round background and then a badge with a checkmark. The pictures
 * are lists of path data rendered by one small component, stacked in layers of equal size. A
 * single progress value moves the layers, so the badge begins where the parcel's fall ends.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { hasNativeDriver, isMotionReduced } from '@/platform/motion';
import { Path, Svg } from '@/platform/svg';

const DELAY_MS = 250;

/**
 * Fill accepts "none" for shapes that are only outlined; without a stroke, no outline is drawn.
 */
type Shape = [d: string, fill: string, stroke?: string];

/**
 * Lies in its own layer, outside the animated views, so it is visible from the start and doesn't
 * move.
 */
const background: Shape = ['M85 5a80 80 0 1 0 0 160a80 80 0 1 0 0-160z', colors.orange5];
/** A box, its lid, the ribbon and the label. */
const parcel: Shape[] = [
  ['M36 68h98v66a4 4 0 0 1-4 4h-90a4 4 0 0 1-4-4z', colors.gray8],
  ['M34 46h102a4 4 0 0 1 4 4v18h-110v-18a4 4 0 0 1 4-4z', colors.gray3],
  ['M74 46h22v44l-11-9l-11 9z', colors.orange2],
  ['M48 108h26v6h-26zM48 120h16v6h-16z', colors.gray4],
];
/**
 * The outline is 10 wide and centred on the edge, so it reaches 5 beyond the radius of 32 and sets
 * the badge off from the parcel.
 */
const badge: Shape = ['M122 92a32 32 0 1 0 0 64a32 32 0 1 0 0-64z', colors.stateGreen, colors.white];
/**
 * Comes after the badge in the list, because later SVG paths cover earlier ones.
 */
const checkmark: Shape = ['M107 125l11 11l20-22', 'none', colors.white];

/**
 * The path data doubles as the React key, so the shapes of one drawing must differ in it.
 */
const Drawing = ({ shapes }: { shapes: Shape[] }) => (
  <Svg aria-hidden viewBox="0 0 170 170" width={170} height={170}>
    {shapes.map(([d, fill, stroke]) => (
      <Path key={d} d={d} fill={fill} stroke={stroke} strokeWidth={10} />
    ))}
  </Svg>
);

/** A parcel drops in and gets a checkmark. Plays once. */
export function OrderPlacedAnimation() {
  // Reduced motion starts the value at the end, which shows parcel and badge in their final
  // places.
  const [progress] = useState(() => new Animated.Value(isMotionReduced() ? 1 : 0));
  useEffect(() => {
    // The easing is fast at first: progress reaches 0.5 after about 186 of the 900 ms, so the
    // parcel lands early and the badge gets most of the time.
    const animation = Animated.timing(progress, {
      toValue: 1,
      delay: DELAY_MS,
      duration: 900,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [progress]);

  // Outside its range a value stays at the nearer end. The badge is therefore invisible until 0.5;
  // at 0.55 its opacity is 0.5, and at 0.75 its scale is 0.7.
  const interpolate = (start: number, end: number, outputRange: number[]) =>
    progress.interpolate({ inputRange: [start, end], outputRange, extrapolate: 'clamp' });
  return (
    <View style={styles.box}>
      <View style={styles.layer}>
        <Drawing shapes={[background]} />
      </View>
      <Animated.View
        style={{
          opacity: interpolate(0, 0.3, [0, 1]),
          transform: [{ translateY: interpolate(0, 0.5, [-40, 0]) }],
        }}
      >
        <Drawing shapes={parcel} />
      </Animated.View>
      <Animated.View
        style={[
          styles.layer,
          { opacity: interpolate(0.5, 0.6, [0, 1]), transform: [{ scale: interpolate(0.5, 1, [0.4, 1]) }] },
        ]}
      >
        <Drawing shapes={[badge, checkmark]} />
      </Animated.View>
    </View>
  );
}

/**
 * The parcel stays in the normal flow, while the background and the badge are placed absolutely
 * over the same square.
 */
const styles = StyleSheet.create({
  box: { alignSelf: 'center', width: 170, height: 170 },
  layer: { position: 'absolute', top: 0, left: 0 },
});
