import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { getCarSpecificationDetails } from '../../api/repairInformationApi';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { type GarageRoutes, toVehicleParams } from '../../state/garageRoutes';
import { SpecificationDetailsListItem } from './SpecificationDetailsListItem';

export function SpecificationDetailsList({
  route: {
    params: { vehicle, specificationCategory },
  },
}: StackScreenProps<GarageRoutes, 'SpecificationDetailsList'>) {
  const { data, error, loading, refetch } = useFetch({
    queryFn: () =>
      getCarSpecificationDetails(vehicle.catalogVehicleId ?? '', specificationCategory.specificationId),
  });
  return (
    <View style={styles.screen}>
      <FlatList
        contentContainerStyle={styles.content}
        data={data ?? []}
        keyExtractor={({ specificationDetail }, index) => `${index} ${specificationDetail}`}
        ListHeaderComponent={<VehicleCard {...toVehicleParams(vehicle)} />}
        ListEmptyComponent={error && !loading ? <ListFailure isInset onRetry={() => void refetch()} /> : null}
        renderItem={({ item }) => <SpecificationDetailsListItem specification={item} />}
      />
      <Loading isLoading={loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16, paddingBottom: 32 },
});
