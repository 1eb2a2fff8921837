/*
 * Draws a vehicle in a grey circle, with a small check mark if a name is given. It is hidden from
 * screen readers, so whatever surrounds it has to name the vehicle.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';

interface VehicleIconProps {
  /** If set, a check mark shows that a vehicle is selected. */
  name?: unknown;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * The double negation matters: an empty string or 0 would otherwise itself become a child of the
 * view, where text isn't allowed.
 */
export const VehicleIcon = ({ name, iconSize = 15, style }: VehicleIconProps) => (
  <View style={[styles.circle, style]} aria-hidden>
    <SharedIcon icon={KVIconList.vehicle} size={iconSize} color={colors.gray6} />
    {!!name && (
      <View style={styles.badge}>
        <SharedIcon icon={KVIconList.checkFilled} size={10} color={colors.stateGreen} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  circle: {
    width: 35,
    height: 35,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray1,
  },
  badge: {
    position: 'absolute',
    top: 7,
    right: 7,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: colors.white,
  },
});
