import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { toVehicleParams } from '../state/garageRoutes';
import type { GarageVehicle } from '../state/vehicleRecords';
import { VehicleCard } from './vehicle-card/VehicleCard';

interface VehiclePageProps {
  vehicle: GarageVehicle;
  isLoading?: boolean;
  children: ReactNode;
}

/** A page about one vehicle, with its card on top. */
export const VehiclePage = ({ vehicle, isLoading = false, children }: VehiclePageProps) =>
  isLoading ? (
    <View style={styles.page}>
      <Loading isLoading />
    </View>
  ) : (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <VehicleCard {...toVehicleParams(vehicle)} />
      {children}
    </ScrollView>
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
});
