import type { StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Body } from '@/components/kv-mobile-components/typography';
import { getVehicleRecallDetails, getVehicleRecalls } from '../../api/repairInformationApi';
import type { VehicleRecall } from '../../api/wire';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { VehiclePage } from '../../components/VehiclePage';
import type { GarageRoutes } from '../../state/garageRoutes';
import { RecallCell } from './RecallCell';

export function RecallScreen({ navigation, route }: StackScreenProps<GarageRoutes, 'Recall'>) {
  const { vehicle } = route.params;
  const { vehicleId } = vehicle;
  const {
    data: recalls,
    error,
    loading,
    refetch,
  } = useFetch({ queryFn: () => getVehicleRecalls(vehicleId) });

  const open = ({ id }: VehicleRecall) =>
    navigation.navigate('RecallDetails', {
      style: { margin: 16 },
      source: async () => ({ html: await getVehicleRecallDetails(id, vehicleId) }),
    });

  return (
    <VehiclePage vehicle={vehicle} isLoading={loading}>
      <Body size={2}>
        Important manufacturer-issued notices about your vehicle to warn you of possible defects.
      </Body>
      <View>
        {recalls?.map((recall) => (
          <RecallCell key={recall.id} recall={recall} onCellPress={open} />
        ))}
        {recalls?.length === 0 && (
          <Body size={2}>Currently, there are no recalls associated with your vehicle.</Body>
        )}
        {!recalls && error !== undefined && <ListFailure isInset onRetry={() => void refetch()} />}
      </View>
    </VehiclePage>
  );
}
