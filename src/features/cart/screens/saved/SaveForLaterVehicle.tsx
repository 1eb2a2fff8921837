/*
 * Renders a small band with a vehicle icon and a caption under the rules of a configuration switch
 * and the saved line itself. The caption is either the vehicle's name or a fixed text.
 */
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Caption } from '@/components/kv-mobile-components/typography';
import { getSaveForLaterVehicleEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import type { SavedOrderLineItem } from '../../state/saveForLaterSlice';

const NO_VEHICLE_SELECTED_MESSAGE = 'Item with no vehicle selected';

/** The vehicle that a part was saved for. */
export function SaveForLaterVehicle({ item }: { item: SavedOrderLineItem }) {
  const isEnabled = useAppSelector(getSaveForLaterVehicleEnabled);
  // Parts that fit regardless of vehicle get no band at all, so the fixed text below appears only
  // for parts that need a vehicle.
  if (!isEnabled || !item.vehicleSpecific) return null;
  // The name needs `vehicleFit` as well: a line with a name but a false `vehicleFit` shows the
  // fixed text, and so does an empty name.
  return (
    <View style={styles.band}>
      <SharedIcon icon={KVIconList.vehicle} size={16} color={colors.gray6} />
      <Caption numberOfLines={2}>
        {(item.vehicleFit && item.vehicleDisplayName) || NO_VEHICLE_SELECTED_MESSAGE}
      </Caption>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 4,
    backgroundColor: colors.gray1,
  },
});
