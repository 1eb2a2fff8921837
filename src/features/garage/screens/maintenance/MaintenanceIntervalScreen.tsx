import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { applyThousandSeparator } from '@/core/formatters';
import {
  getVehicleMaintenanceActions,
  getVehicleMaintenanceIntervalRanges,
} from '@/features/garage/api/serviceHistoryApi';
import type { MaintenanceAction } from '@/features/garage/api/serviceMappers';
import { VehicleCard } from '@/features/garage/components/vehicle-card/VehicleCard';
import { type GarageRoutes, toServicedVehicle } from '@/features/garage/state/garageRoutes';
import { findActionValueByLabel } from '@/features/garage/state/serviceActions';
import { showAlert } from '@/platform/alert';
import { MaintenanceItemCell } from './MaintenanceItemCell';
import { RangeButton } from './RangeButton';

const confirmSaving = () => showAlert('Kestrova', 'Service details has been successfully added!');

/** What a vehicle needs, by its mileage and by how it is driven. */
export function MaintenanceIntervalScreen({
  navigation,
  route,
}: StackScreenProps<GarageRoutes, 'MaintenanceInterval'>) {
  const { defaultVehicle: vehicle } = route.params;
  const { currentMileage, drivingCondition } = vehicle.maintenance;
  const ranges = getVehicleMaintenanceIntervalRanges(currentMileage);
  const [rangeIndex, setRangeIndex] = useState(0);
  const { from, to } = ranges[rangeIndex]!;
  const { data, error, loading, refetch } = useFetch({
    queryFn: async () => ({
      from,
      groups: await getVehicleMaintenanceActions(vehicle.vehicleId, from, to, drivingCondition),
    }),
    watch: from,
  });
  // Those of another range would be wrong here.
  const groups = data?.from === from ? data.groups : undefined;
  const hasFailed = !groups && !loading && error !== undefined;

  const logService = ({ action, label }: MaintenanceAction) =>
    navigation.navigate('AddOrEditService', {
      ...toServicedVehicle(vehicle),
      serviceToEdit: { itemName: label, action: findActionValueByLabel(action) ?? '' },
      onSaveService: confirmSaving,
    });

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <VehicleCard {...toServicedVehicle(vehicle)} />
      <Body size={1}>Recommended maintenance tasks based on mileage intervals and driving conditions.</Body>
      <Body size={1} color={colors.gray5}>{`Est. Mileage: ${applyThousandSeparator(currentMileage)}`}</Body>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.ranges}>
        <View role="tablist" aria-label="maintenance-interval-ranges" style={styles.row}>
          {ranges.map((range, index) => (
            <RangeButton
              key={range.from}
              range={range}
              highlighted={index === rangeIndex}
              onPress={() => setRangeIndex(index)}
            />
          ))}
        </View>
      </ScrollView>
      {groups?.map(({ distance, maintenanceItems }) => (
        <View key={distance}>
          <Body size={1} bold role="heading">{`${Number.parseInt(distance, 10) / 1000}K Miles`}</Body>
          {maintenanceItems.map((item) => (
            <MaintenanceItemCell
              key={`${item.action} ${item.label}`}
              item={item}
              onPress={() => logService(item)}
            />
          ))}
        </View>
      ))}
      {!groups && !hasFailed && (
        <View style={styles.loading}>
          <Loading isLoading />
        </View>
      )}
      {hasFailed && <ListFailure onRetry={() => void refetch()} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
  ranges: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: 12 },
  loading: { height: 200 },
});
