import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { getVehicleRecallDetails, getVehicleRecalls } from '../../api/repairInformationApi';
import type { VehicleRecall } from '../../api/wire';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { type GarageRoutes, toServicedVehicle } from '../../state/garageRoutes';
import { useGarageCheck } from '../../state/useGarageCheck';
import { RecallCell } from './RecallCell';

/** What the manufacturer warns the owners of a vehicle of. */
export function RecallScreen({ navigation, route }: StackScreenProps<GarageRoutes, 'Recall'>) {
  const { vehicle } = route.params;
  const { vehicleId } = vehicle;
  const {
    data: recalls,
    error,
    loading,
    refetch,
  } = useFetch({ queryFn: () => getVehicleRecalls(vehicleId) });

  const hasFailed = !recalls && error !== undefined;
  useGarageCheck(hasFailed);

  const open = ({ id }: VehicleRecall) =>
    navigation.navigate('RecallDetails', {
      style: { margin: 16 },
      source: async () => ({ html: await getVehicleRecallDetails(id, vehicleId) }),
    });

  if (loading)
    return (
      <View style={styles.screen}>
        <Loading isLoading />
      </View>
    );
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <VehicleCard {...toServicedVehicle(vehicle)} />
      <Body size={2} style={styles.description}>
        Important manufacturer-issued notices about your vehicle to warn you of possible defects.
      </Body>
      {recalls?.map((recall) => (
        <RecallCell key={recall.id} recall={recall} onCellPress={open} />
      ))}
      {recalls?.length === 0 && (
        <Body size={2}>Currently, there are no recalls associated with your vehicle.</Body>
      )}
      {hasFailed && <ListFailure isInset onRetry={() => void refetch()} />}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16 },
  description: { marginVertical: 16 },
});
