/*
 * Shows the vehicles from the route's params in a bottom sheet, and hands the pressed one to the
 * callback that came with them.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import type { RootRoutes } from '@/navigation/routes';
import { VehicleResults } from '../components/vehicle-results/VehicleResults';

/** Lets the customer choose one of several vehicles for a scanned VIN. The scanner handles the choice. */
export function BarcodeScannerBottomSheet({
  navigation,
  route: {
    params: { vehicleResults, onPressSelectedVehicle },
  },
}: StackScreenProps<RootRoutes, 'BarcodeScannerBottomSheet'>) {
  return (
    <SheetScrollView style={styles.panel} spaceBelow={8}>
      <VehicleResults
        vehicleResults={vehicleResults}
        onPressSelectedVehicle={(vehicle) => {
          // The sheet closes before the callback runs, so a callback that navigates starts from
          // the screen below. The other way round, `goBack` could close the screen that the
          // callback had just opened.
          navigation.goBack();
          onPressSelectedVehicle(vehicle);
        }}
      />
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({ panel: { flexGrow: 0, width: '100%', backgroundColor: colors.gray1 } });
