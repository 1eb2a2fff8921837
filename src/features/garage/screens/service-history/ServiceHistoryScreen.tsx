import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Loader } from '@/design-system';
import { AddServiceButton } from '../../components/service-history/AddServiceButton';
import { NoServiceHistory } from '../../components/service-history/NoServiceHistory';
import { VehicleFailure } from '../../components/VehicleFailure';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import type { GarageRoutes } from '../../state/garageRoutes';
import { ServiceHistoryFilters } from './ServiceHistoryFilters';
import { ServiceHistoryListItem } from './ServiceHistoryListItem';
import { useServiceHistory } from './useServiceHistory';

/** What was done to one vehicle. */
export function ServiceHistoryScreen({
  navigation,
  route: { params: vehicle },
}: StackScreenProps<GarageRoutes, 'ServiceHistory'>) {
  const { services, hasFailed, loading, retry, loadMore, showService, filters } = useServiceHistory(
    vehicle.vehicleId,
    vehicle.vehicleYear,
  );
  const isReloading = loading === 'list';
  const failure = hasFailed && <VehicleFailure onRetry={retry} />;
  return (
    <View style={styles.screen}>
      <VehicleCard {...vehicle} containerStyle={styles.card} />
      <FlatList
        testID="service-history"
        style={styles.list}
        data={services}
        keyExtractor={({ serviceItemId }) => serviceItemId}
        renderItem={({ item }) => (
          <ServiceHistoryListItem
            action={item.action}
            date={item.dateCompleted}
            mileage={item.mileage}
            name={item.itemName}
            onPress={() => navigation.navigate('ServiceHistoryDetails', { ...vehicle, vehicleService: item })}
          />
        )}
        ListHeaderComponent={<ServiceHistoryFilters {...filters} />}
        stickyHeaderIndices={[0]}
        ListEmptyComponent={isReloading ? null : failure || <NoServiceHistory />}
        ListFooterComponent={
          <>
            {services.length > 0 && failure}
            {loading === 'page' && <Loader variant="spinner" />}
          </>
        }
        onEndReached={loadMore}
      />
      <View style={styles.add}>
        <AddServiceButton
          navigation={navigation}
          navigationParams={{ ...vehicle, onSaveService: showService }}
        />
      </View>
      {/* Over the list, not in its place: a keyboard goes on where it was. */}
      <Loading isLoading={isReloading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  card: { margin: 16, marginBottom: 4 },
  list: { flex: 1, paddingHorizontal: 16 },
  add: { alignItems: 'center', padding: 16 },
});
