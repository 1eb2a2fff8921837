import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { toServicedVehicle } from '../state/garageRoutes';
import type { GarageVehicle } from '../state/vehicleRecords';
import { VehicleCard } from './vehicle-card/VehicleCard';

interface VehiclePageProps {
  vehicle: GarageVehicle;
  /** There is nothing to show yet. */
  isLoading?: boolean;
  children: ReactNode;
}

/** What there is to say of one vehicle, below its card. */
export const VehiclePage = ({ vehicle, isLoading = false, children }: VehiclePageProps) =>
  isLoading ? (
    <View style={styles.page}>
      <Loading isLoading />
    </View>
  ) : (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <VehicleCard {...toServicedVehicle(vehicle)} />
      {children}
    </ScrollView>
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
});
