/*
 * Stacks the header, the rows and the loading indicator. The vehicles come from the caller, while
 * the loading state is read from the store, so the two can change independently. Presses on the
 * rows pass straight through to the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { LOADING_TAGS } from '@/core/constants';
import { useIsLoading } from '@/core/store/hooks';
import type { GarageVehicle } from '../../state/vehicleRecords';
import { VehicleCell } from './VehicleCell';
import { VehicleListHeader } from './VehicleListHeader';

interface VehicleListProps {
  /**
   * Should leave out the current vehicle, as the texts speak of other vehicles; nothing is
   * filtered here.
   */
  vehicles?: readonly GarageVehicle[];
  onCellPress: (vehicle: GarageVehicle) => void;
  onMenuPress: (vehicle: GarageVehicle) => void;
  /**
   * Only passed on to the header, for its add button.
   */
  toggleVehicleBottomSheet?: (show?: boolean) => Promise<void>;
  style?: StyleProp<ViewStyle>;
}

/** The customer's other vehicles. */
export function VehicleList({
  vehicles = [],
  onCellPress,
  onMenuPress,
  toggleVehicleBottomSheet,
  style,
}: VehicleListProps) {
  // Rows that are already there stay visible during a fetch, with the indicator below them. The
  // text for an empty list waits until the fetch has ended, so it doesn't flash up before the
  // first vehicles arrive.
  const isFetching = useIsLoading(LOADING_TAGS.FETCHING_VEHICLES);
  return (
    <View style={[styles.root, style]}>
      <VehicleListHeader vehicles={vehicles} toggleVehicleBottomSheet={toggleVehicleBottomSheet} />
      {vehicles.length > 0 && (
        <View style={styles.cells}>
          {vehicles.map((vehicle) => (
            <VehicleCell
              key={vehicle.vehicleId}
              vehicle={vehicle}
              onCellPress={onCellPress}
              onMenuPress={onMenuPress}
            />
          ))}
        </View>
      )}
      {vehicles.length === 0 && !isFetching && (
        <View style={styles.none}>
          <Body color={colors.gray6}>No Other Vehicles Exist</Body>
        </View>
      )}
      <Loading isLoading={isFetching} />
    </View>
  );
}

/**
 * The empty text is as high as one row's minimum.
 */
const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: colors.gray1 },
  cells: { paddingHorizontal: 16, paddingBottom: 16 },
  none: { height: VehicleCell.height, alignItems: 'center', justifyContent: 'center' },
});
