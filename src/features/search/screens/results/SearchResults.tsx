/*
 * Renders the part types of a search below a bar with the current vehicle. The useSearchResults
 * hook supplies the data and the loading and error states, and the screen turns them into an error
 * view, an empty message or a list. A failure of the first load replaces the list, while a failure
 * of a later page is shown in the footer and keeps what is already there.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { NoResults } from '@/features/catalogue/components/no-results/NoResults';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import VehicleBar from '@/features/catalogue/components/vehicle-bar/VehicleBar';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import type { ProductRoutes } from '@/navigation/routes';
import { SearchResultsItem } from './SearchResultsItem';
import { useSearchResults } from './useSearchResults';

export type SearchResultsProps = StackScreenProps<ProductRoutes, 'SearchResults'>;

/** The part types found by a search. */
export function SearchResults(props: SearchResultsProps) {
  // Used only as the search text in the message for an empty result.
  const { title } = props.route.params;
  const vehicle = useAppSelector(getDefaultVehicle);
  // Shows the loading indicator during a profile update too, even if the list itself is not
  // loading.
  const isChanging = useIsLoading(LOADING_TAGS.GLOBAL_PROFILE_UPDATE);
  const { categories, count, isLoading, isLoadingMore, hasFailed, hasMoreFailed, loadMore, reload } =
    useSearchResults(props);

  // At most one of the error view, the empty message and the list is shown. The empty message
  // waits until loading has ended, or it would flash up before the first results arrive. The list
  // joins id and label into its keys, since the mappers give a record without an id an empty one.
  // More results load once the end is within 0.3 screen lengths, and a failed load can be tried
  // again from the footer.
  return (
    <View style={styles.screen}>
      <VehicleBar vehicleInfo={vehicle} />
      {hasFailed && <ErrorStateView onRetry={reload} />}
      {!hasFailed && categories.length === 0 && !isLoading && <NoResults searchText={title} />}
      {!hasFailed && categories.length > 0 && (
        <FlatList
          data={categories}
          keyExtractor={({ id, label }) => `${id} ${label}`}
          renderItem={({ item }) => <SearchResultsItem item={item} />}
          onEndReached={loadMore}
          onEndReachedThreshold={0.3}
          ListHeaderComponent={
            count > 0 ? (
              <Body size={3} color={colors.gray6} style={styles.count}>
                {count === 1 ? '1 result' : `${count} results`}
              </Body>
            ) : null
          }
          ListFooterComponent={
            hasMoreFailed ? (
              <ListFailure text="We couldn't load more results." onRetry={loadMore} />
            ) : (
              <View style={styles.footer}>
                <Loading isLoading={isLoadingMore} />
              </View>
            )
          }
        />
      )}
      <Loading isLoading={isLoading || isChanging} />
    </View>
  );
}

/**
 * The footer keeps its height of 55 whether or not its indicator is visible, so the end of the
 * list does not jump when loading starts or stops.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  count: { paddingVertical: 12, paddingHorizontal: 16 },
  footer: { height: 55 },
});
