/*
 * Shows the chosen vehicle, or an invitation to choose one, above a link that opens the vehicle
 * sheet. The vehicle comes from the parent, while the store only decides how the invitation is
 * worded and which icon it gets. A skeleton takes the place of the invitation while the customer
 * is still loading.
 */
import { StyleSheet, View } from 'react-native';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { KVSimpleImage } from '@/components/kv-mobile-components/images/KVImage';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { useIsCustomerLoading } from '@/core/session/useIsCustomerLoading';
import { useAppSelector } from '@/core/store/hooks';
import { useChooseVehicle } from '@/features/garage/components/change-vehicle-sheet/useChooseVehicle';
import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';
import { mayHaveVehicles } from '@/features/garage/state/vehiclesSlice';
import VehicleIcon from './VehicleIcon';

/** Shows the vehicle for which the list was loaded, with a link to change it. */
export default function VehicleBar({ vehicleInfo }: { vehicleInfo: GarageVehicle | null }) {
  const hasVehicles = useAppSelector(mayHaveVehicles);
  const isLoading = useIsCustomerLoading();
  const openVehicleSheet = useChooseVehicle();
  const isStacked = useIsStacked();
  // A record counts as a vehicle only if it has a vehicle ID or a model ID. Without both, the bar
  // treats it like null, even if it has a name or a picture.
  const vehicle =
    vehicleInfo?.vehicleId || vehicleInfo?.acesVehicleAttributes?.modelId ? vehicleInfo : undefined;
  const addOrSelect = hasVehicles ? 'Select a vehicle' : 'Add a vehicle';

  // A known vehicle stays visible during loading. Only the invitation waits, because its wording
  // depends on whether the customer may have vehicles.
  if (!vehicle && isLoading)
    return (
      <View style={styles.bar}>
        <SkeletonBar style={styles.picture} />
        <SkeletonBar style={styles.line} />
      </View>
    );
  // Without a picture, an icon stands in: "fit" for a vehicle, "default" if there may be vehicles
  // to select, and "checkfit" if there are none.
  return (
    <View style={styles.bar}>
      {vehicle?.imageURL ? (
        <KVSimpleImage source={{ uri: vehicle.imageURL }} resizeMode="contain" style={styles.picture} />
      ) : (
        <VehicleIcon variant={vehicle ? 'fit' : hasVehicles ? 'default' : 'checkfit'} />
      )}
      <View style={[styles.words, isStacked && styles.column]}>
        <Subtitle numberOfLines={2} style={!isStacked && styles.text}>
          {vehicle ? vehicle.displayName : 'What are you working on?'}
        </Subtitle>
        <LinkButton
          title={vehicle ? 'Change' : addOrSelect}
          onPress={openVehicleSheet}
          textStyle={styles.link}
        />
      </View>
    </View>
  );
}

/**
 * The picture and its skeleton share one box, so the text doesn't shift sideways after loading.
 * Its height of 44 plus twice the padding of 8 gives the minimum height of 60. The title's `flex:
 * 1` is left out when stacked, where it would act on the height instead of the width.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: colors.white,
  },
  picture: { width: 60, height: 44 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  column: { flexDirection: 'column', alignItems: 'flex-start', gap: 4 },
  text: { flex: 1 },
  line: { width: '50%', height: 16 },
  link: { fontSize: 12, lineHeight: 13 },
});
