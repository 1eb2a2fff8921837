/*
 * Holds the vector parts of a car and the drawings built from them. CarBody and Wheel are kept
 * apart so that NoVehicleAnimation can move them separately, while CarDrawing joins them into a
 * still picture. CAR and WHEEL are the shared measurements, in the units of the car's own
 * coordinate system.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, G, Path, Svg } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';

export const CAR = { width: 160, height: 72 };
/**
 * The centres are x positions. With y 58 and radius 11 the wheels reach down to 69, which is
 * inside the height of 72 and 10 below the body's lower edge at 59.
 */
export const WHEEL = { radius: 11, centres: [40, 120], y: 58 };

/**
 * These paths use the 160 by 72 coordinates of CAR, and CarBody paints them in order: the sill,
 * windows and headlamp have to come after the body, or it would cover them.
 */
const BODY =
  'M14 59a5 5 0 0 1-5-5V43c0-5 3-9 8-10l20-4 15-14c3-3 7-4 11-4h28c5 0 9 2 12 5l14 13 24 4c6 1 10 5 10 10v11a5 5 0 0 1-5 5z';
const SILL = 'M9 48h142v6a5 5 0 0 1-5 5H14a5 5 0 0 1-5-5z';
const WINDOWS = 'M46 30l11-11c2-2 4-3 7-3h10v14zM79 16h12c3 0 6 1 8 3l11 11H79z';
const HEADLAMP = 'M143 38h6c1 1.5 2 3 2 5h-5a3 3 0 0 1-3-3z';

export const CarBody = () => (
  <>
    <Path d={BODY} fill={colors.gray8} />
    <Path d={SILL} fill={colors.gray3} />
    <Path d={WINDOWS} fill={colors.white} />
    <Path d="M84 38h7" stroke={colors.gray9} strokeWidth={2} strokeLinecap="round" />
    <Path d={HEADLAMP} fill={colors.orange2} />
  </>
);

/** Drawn around (0, 0), so that it can rotate. The spokes make the rotation visible. */
export const Wheel = () => (
  <>
    <Circle r={WHEEL.radius} fill={colors.black1} />
    <Circle r={6} fill={colors.gray2} />
    <Path d="M-5 0H5M0-5V5" stroke={colors.gray9} strokeWidth={1.5} />
  </>
);

/** Placeholder for a vehicle without a picture. */
export const CarDrawing = ({ width }: { width: number }) => (
  <Svg width={width} height={(width * CAR.height) / CAR.width} viewBox={`0 0 ${CAR.width} ${CAR.height}`}>
    <CarBody />
    {WHEEL.centres.map((x) => (
      <G key={x} x={x} y={WHEEL.y}>
        <Wheel />
      </G>
    ))}
  </Svg>
);

/** A car with a plus sign, for adding a vehicle. */
export const NoVehicleDrawing = () => (
  <View style={styles.root} aria-hidden>
    <CarDrawing width={112} />
    <View style={styles.badge}>
      <Svg width={26} height={26}>
        <Circle cx={13} cy={13} r={12} fill={colors.orange2} stroke={colors.white} strokeWidth={2} />
        <Path d="M13 8v10M8 13h10" stroke={colors.white} strokeWidth={2.5} strokeLinecap="round" />
      </Svg>
    </View>
  </View>
);

/**
 * The padding makes room for the badge, which overlaps the car's top right corner instead of lying
 * fully on it.
 */
const styles = StyleSheet.create({
  root: { paddingTop: 10, paddingRight: 6 },
  badge: { position: 'absolute', top: 0, right: 0 },
});
