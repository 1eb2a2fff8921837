import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { EmptyList } from '@/components/kv-mobile-components/lists/EmptyList';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { Loader } from '@/design-system';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { AddServiceButton } from '../../components/AddServiceButton';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import type { GarageRoutes } from '../../state/garageRoutes';
import { ServiceHistoryFilters } from './ServiceHistoryFilters';
import { ServiceHistoryListItem } from './ServiceHistoryListItem';
import { useServiceHistory } from './useServiceHistory';

const TEXT =
  'Log your vehicle’s service history to help you keep up with the condition of your vehicle and any recurring problems.';

export const NoServiceHistory = () => (
  <EmptyList
    picture={<SharedIcon icon={KVIconList.listTimer} size={64} color="#8F9196" />}
    announcement={TEXT}
  >
    <Body size={2} color={colors.gray4} style={{ textAlign: 'center' }}>
      {TEXT}
    </Body>
  </EmptyList>
);

export function ServiceHistoryScreen({
  navigation,
  route: { params: vehicle },
}: StackScreenProps<GarageRoutes, 'ServiceHistory'>) {
  const { services, hasFailed, loading, retry, loadMore, showService, filters } = useServiceHistory(
    vehicle.vehicleId,
    vehicle.vehicleYear,
  );
  const isReloading = loading === 'list';
  const failure = hasFailed && <ListFailure isInset onRetry={retry} />;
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
      {/* The loader lies over the list and doesn't replace it, so that a keyboard keeps its focus. */}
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
