/*
 * Draws one vehicle as a pressable white card with an icon, a thin rule and its name. The shapes
 * of `VehicleMatch` keep the name in different fields, so the `in` check shows
 * `vehicleDisplayName` if the object has that key, and `vehicleName` otherwise. It tests the key
 * and not the value.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Overline } from '@/components/kv-mobile-components/typography';
import type { VehicleMatch } from '../../api/vinApi';

interface VehicleItemProps {
  vehicle: VehicleMatch;
  /**
   * Gets the whole vehicle back, so one handler can serve all rows.
   */
  onPress: (vehicle: VehicleMatch) => void;
}

export const VehicleItem = ({ vehicle, onPress }: VehicleItemProps) => (
  <Pressable
    role="button"
    onPress={() => onPress(vehicle)}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <SharedIcon icon={KVIconList.vehicle} size={20} color={colors.gray3} />
    <View style={styles.rule} />
    <Overline color={colors.black} style={styles.name}>
      {'vehicleDisplayName' in vehicle ? vehicle.vehicleDisplayName : vehicle.vehicleName}
    </Overline>
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 80,
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 16,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  pressed: { opacity: 0.5 },
  rule: { alignSelf: 'stretch', width: 1, marginHorizontal: 16, backgroundColor: colors.gray2 },
  name: { flex: 1 },
});
