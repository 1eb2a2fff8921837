import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import { VehicleResults } from '@/features/vehicle-selection/components/vehicle-results/VehicleResults';
import type { RootRoutes } from '@/navigation/routes';

/** Lets the customer say which vehicle a scanned VIN belongs to. The scanner takes the answer. */
export function BarcodeScannerBottomSheet({
  navigation,
  route: {
    params: { vehicleResults, onPressSelectedVehicle },
  },
}: StackScreenProps<RootRoutes, 'BarcodeScannerBottomSheet'>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView style={styles.panel} contentContainerStyle={{ paddingBottom: bottom + 8 }}>
      <VehicleResults
        vehicleResults={vehicleResults}
        onPressSelectedVehicle={(vehicle) => {
          navigation.goBack();
          onPressSelectedVehicle(vehicle);
        }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ panel: { flexGrow: 0, width: '100%', backgroundColor: colors.gray1 } });
