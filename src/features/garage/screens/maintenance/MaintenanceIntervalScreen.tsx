import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { applyThousandSeparator } from '@/core/formatters';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import {
  getVehicleMaintenanceActions,
  getVehicleMaintenanceIntervalRanges,
} from '../../api/serviceHistoryApi';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { AddServiceButton } from '../../components/AddServiceButton';
import { VehiclePage } from '../../components/VehiclePage';
import { type GarageRoutes, toVehicleParams } from '../../state/garageRoutes';
import { findActionValueByLabel } from '../../state/serviceActions';
import type { MaintenanceAction } from '../../state/serviceRecords';
import { GearIcon } from './GearIcon';
import { MaintenanceItemCell } from './MaintenanceItemCell';
import { RangeButton } from './RangeButton';

const confirmSaving = () => showAlert('Kestrova', 'Service details has been successfully added!');

/** The recommended maintenance for a vehicle, by mileage and driving conditions. */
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
    enabled: !!currentMileage,
  });
  // While a new range loads, `data` still has the previous one.
  const groups = data?.from === from ? data.groups : undefined;
  const hasFailed = !groups && !loading && error !== undefined;

  useEffect(() => {
    if (currentMileage) return;
    showAlert('Kestrova', 'Please add more information about your vehicle', [
      { text: 'OK', onPress: () => leaveScreen(navigation) },
    ]);
  }, [currentMileage, navigation]);

  const logService = ({ action, label }: MaintenanceAction) =>
    navigation.navigate('AddOrEditService', {
      ...toVehicleParams(vehicle),
      serviceToEdit: { itemName: label, action: findActionValueByLabel(action) ?? '' },
      onSaveService: confirmSaving,
    });

  return (
    <VehiclePage vehicle={vehicle} isLoading={!currentMileage}>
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
      {groups?.length === 0 && (
        <EmptyList picture={<GearIcon />}>
          <Body size={2} color={colors.gray4} style={styles.nothing}>
            {'Currently there are no maintenance \n tasks available.'}
          </Body>
          <AddServiceButton
            navigation={navigation}
            navigationParams={{ ...toVehicleParams(vehicle), onSaveService: confirmSaving }}
          />
        </EmptyList>
      )}
      {!groups && !hasFailed && (
        <View style={styles.loading}>
          <Loading isLoading />
        </View>
      )}
      {hasFailed && <ListFailure isInset onRetry={() => void refetch()} />}
    </VehiclePage>
  );
}

const styles = StyleSheet.create({
  ranges: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: 12 },
  loading: { height: 200 },
  nothing: { textAlign: 'center' },
});
