/*
 * Shows the heading of the vehicle list, the number of vehicles and a button to add one. The
 * button runs the function from `useAddVehicle`, which closes the sheet, if there is one, before
 * it navigates.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system';
import type { GarageVehicle } from '../../state/vehicleRecords';
import { useAddVehicle } from '../useAddVehicle';

interface VehicleListHeaderProps {
  /**
   * Used only for its length. When it is missing the count reads "0 Vehicles".
   */
  vehicles?: readonly GarageVehicle[];
  /** Only set inside the change-vehicle sheet, which must close before another sheet opens. */
  toggleVehicleBottomSheet?: (show?: boolean) => Promise<void>;
}

export function VehicleListHeader({ vehicles = [], toggleVehicleBottomSheet }: VehicleListHeaderProps) {
  // Without a toggle function there is nothing to close, and the press leads directly to the ways
  // to add a vehicle.
  const addVehicle = useAddVehicle(toggleVehicleBottomSheet);
  // Only a count of exactly 1 drops the plural "s". The button's label replaces "+ Add", which
  // says little when read aloud.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Body bold role="heading">
          Choose A Different Vehicle
        </Body>
        <Caption color={colors.gray6}>
          {`${vehicles.length} Vehicle${vehicles.length === 1 ? '' : 's'}`}
        </Caption>
      </View>
      <Button
        variant="pill"
        onPress={() => void addVehicle()}
        attributes={{ accessibilityLabel: 'Add new vehicle' }}
      >
        + Add
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 16,
    paddingBottom: 12,
    paddingHorizontal: 18,
    backgroundColor: colors.gray1,
  },
  texts: { flex: 1 },
});
