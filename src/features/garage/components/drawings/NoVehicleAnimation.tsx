/*
 * Animates a car that drives on the spot inside a round scene. One shared value, turn, runs from 0
 * to 1 and drives the wheels, the road and the bobbing of the body, so they can't drift apart. The
 * effect starts it after a short delay and resets it when the scene has to stand still or
 * unmounts.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Svg } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import { CAR, CarBody, WHEEL, Wheel } from './CarDrawing';

const SIZE = 170;
const ROAD_Y = 112;
const START_MS = 250;
/** Duration of one turn of the wheels. The road moves by one lane mark in that time. */
const TURN_MS = 900;
const MARK = { length: 18, step: 34 };
/**
 * 170 / 34 + 2 gives 7 marks, at 0 to 204. Even when the road has moved left by a whole step of
 * 34, the last mark starts at 170, the right edge, so no gap appears.
 */
const MARKS = Array.from({ length: SIZE / MARK.step + 2 }, (_, index) => index * MARK.step);

/**
 * Places the car at its scaled size: left is (170 - 136) / 2 = 17, and top is 112 - 69 * 0.85 =
 * 53.35, which puts the bottom of the wheels on ROAD_Y. The factor 0.85 has to equal the scale in
 * the car style.
 */
const car = {
  left: (SIZE - CAR.width * 0.85) / 2,
  top: ROAD_Y - (WHEEL.y + WHEEL.radius) * 0.85,
};

/**
 * The view box is centred on (0, 0), where Wheel is drawn, so the view rotates around the hub. For
 * the wheel at x 40 the view's left is 29 and its top is 47.
 */
function TurningWheel({ x, turn }: { x: number; turn: SharedValue<number> }) {
  const { radius, y } = WHEEL;
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${turn.value * 360}deg` }] }));
  return (
    <Animated.View style={[styles.wheel, { left: x - radius, top: y - radius }, style]}>
      <Svg
        width={2 * radius}
        height={2 * radius}
        viewBox={`${-radius} ${-radius} ${2 * radius} ${2 * radius}`}
      >
        <Wheel />
      </Svg>
    </Animated.View>
  );
}

/** A driving car. It stands still if the phone is set to reduced motion. */
export function NoVehicleAnimation() {
  const turn = useSharedValue(0);
  // The animation would continue in a hidden tab, and each of its frames is expensive on a phone.
  const isFocused = useIsFocused();
  // The hook stands on the left of the || so that it's called on every render, as React requires.
  const isStill = useReducedMotion() || !isFocused;

  useEffect(() => {
    if (isStill) return undefined;
    const timer = setTimeout(() => {
      // Repeats without end and without reversing, so turn jumps from 1 back to 0. The jump can't
      // be seen: the wheels are at 360 degrees, the road has moved by exactly one step, and the
      // sine is back at 0.
      turn.value = withRepeat(withTiming(1, { duration: TURN_MS, easing: Easing.linear }), -1);
    }, START_MS);
    // Clearing the timer matters when the screen loses focus within the first 250 ms: the
    // animation would otherwise start in the hidden screen.
    return () => {
      clearTimeout(timer);
      // This also stops the animation. The next one starts from here.
      turn.value = 0;
    };
  }, [isStill, turn]);

  const road = useAnimatedStyle(() => ({ transform: [{ translateX: -turn.value * MARK.step }] }));
  // One bob for each turn: 0.8 down at a quarter, 0.8 up at three quarters, before the car's scale
  // is applied.
  const body = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.sin(turn.value * 2 * Math.PI) * 0.8 }],
  }));

  return (
    <View style={styles.scene} aria-hidden>
      <Animated.View style={[styles.road, road]}>
        {MARKS.map((left) => (
          <View key={left} style={[styles.mark, { left }]} />
        ))}
      </Animated.View>
      <View style={styles.car}>
        <Animated.View style={body}>
          <Svg width={CAR.width} height={CAR.height}>
            <CarBody />
          </Svg>
        </Animated.View>
        {WHEEL.centres.map((x) => (
          <TurningWheel key={x} x={x} turn={turn} />
        ))}
      </View>
    </View>
  );
}

/**
 * The origin at the top left keeps left and top valid after scaling; with the default centre, the
 * car would shrink away from them.
 */
const styles = StyleSheet.create({
  scene: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    backgroundColor: colors.gray1,
  },
  road: { position: 'absolute', top: ROAD_Y + 6, left: 0 },
  mark: {
    position: 'absolute',
    width: MARK.length,
    height: 3,
    borderRadius: 1.5,
    backgroundColor: colors.gray3,
  },
  car: {
    position: 'absolute',
    width: CAR.width,
    height: CAR.height,
    transform: [{ scale: 0.85 }],
    transformOrigin: 'top left',
    ...car,
  },
  wheel: { position: 'absolute' },
});
