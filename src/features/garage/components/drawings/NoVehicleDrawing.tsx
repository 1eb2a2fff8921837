/*
 * Draws the still car, 112 wide and so 50.4 high, with a plus badge at its top right, hidden from
 * screen readers. The badge's radius of 12 plus half its stroke exactly fills the 26 by 26
 * drawing.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path, Svg } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import { CarDrawing } from './CarDrawing';

/** A car that waits to be added. */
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

const styles = StyleSheet.create({
  root: { paddingTop: 10, paddingRight: 6 },
  badge: { position: 'absolute', top: 0, right: 0 },
});
