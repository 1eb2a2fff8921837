import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { logAppsFlyerEvent } from '@/analytics/consent/appsFlyer';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { SkeletonBar } from '@/components/kv-mobile-components/loading/SkeletonBar';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import { ErrorStateView } from '@/components/kv-mobile-components/errors/ErrorStateView';
import { retainList } from '../../state/listLoads';
import { getProductListData } from '../../state/productListSlice';
import type { Product } from '../../state/productRecords';
import { useShouldShowVisualCategories } from '../list-header/useShouldShowVisualCategories';
import { NoResults } from '../no-results/NoResults';
import { quickFilterStyles } from '../quick-filters/FilterPill';
import { QuickFilters } from '../quick-filters/QuickFilters';
import VehicleBar from '../vehicle-bar/VehicleBar';
import { ProductTiles } from './ProductTiles';
import { ShelfItemSkeleton } from './ShelfItemSkeleton';
import { useListPhase } from './useListPhase';
import { useSlidingHeader } from './useSlidingHeader';

export interface ProductListProps {
  /** The list's key in the store: the path of a shelf, or a search term. */
  productListKey: string;
  products?: readonly Product[];
  resultCount: number;
  /** True while the first page loads. Further pages load below the list. */
  isLoadingProductList: boolean;
  /** Loads the next page. */
  onEndReachedHandler: () => Promise<void>;
  /** Loads the page again that has failed. */
  onRetry: () => Promise<void>;
  /** Called with an index in `SORTING_OPTIONS`. */
  handleSortChange: (sortIndex: number) => void;
  searchTerm?: string;
  addMonetateEvent: AddMonetateEvent;
}

/** The distance from the top of the list to the first picture. */
const TILE_TOP = 69;

/** The widths of the usual quick filters. */
const quickFilterWidths = [72, 65, 127, 121];

const none: readonly Product[] = [];

/** A shelf or search results, with the vehicle and the quick filters above. */
export function ProductList({ products = none, handleSortChange, ...list }: ProductListProps) {
  const { productListKey, searchTerm, onRetry } = list;
  const vehicle = useAppSelector(getDefaultVehicle);
  const isCovered = useIsCovered(useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS));
  const { results } = useAppSelector(getProductListData(productListKey));
  const hasVisualCategories = useShouldShowVisualCategories(productListKey);
  const phase = useListPhase(productListKey, list.isLoadingProductList);
  const { isFixed, coveredHeight, offset, onScroll, headerProps } = useSlidingHeader(phase);

  // The products change again when their prices have loaded. That doesn't count as another view.
  const productIds = products.map(({ id }) => id).join('\n');
  useEffect(() => {
    if (productIds) void logAppsFlyerEvent('af_list_view', { af_content_list: productIds.split('\n') });
  }, [productIds]);

  useEffect(() => retainList(productListKey), [productListKey]);

  return (
    <View testID="shelf-screen" style={styles.screen}>
      <Animated.View
        {...headerProps}
        style={[styles.top, !isFixed && styles.sliding, { transform: [{ translateY: offset }] }]}
      >
        <VehicleBar vehicleInfo={vehicle} />
        <View style={styles.divider} />
        {results ? (
          <QuickFilters
            productListKey={productListKey}
            onSortChange={handleSortChange}
            style={styles.filters}
          />
        ) : (
          phase === 'loading' && (
            <View style={styles.filtersSkeleton}>
              {quickFilterWidths.map((width) => (
                <SkeletonBar key={width} style={[quickFilterStyles.button, { width }]} />
              ))}
            </View>
          )
        )}
        {!hasVisualCategories && <View style={styles.divider} />}
      </Animated.View>
      {phase === 'loading' && (
        <View style={{ paddingTop: coveredHeight + TILE_TOP }}>
          <ShelfItemSkeleton />
          <ShelfItemSkeleton />
        </View>
      )}
      {phase === 'empty' && (
        <NoResults
          searchText={searchTerm}
          testID="no-results"
          accessibilityLabel="no-results"
          style={{ paddingTop: coveredHeight + (searchTerm ? 16 : 24) }}
        />
      )}
      {phase === 'failed' && <ErrorStateView onRetry={onRetry} />}
      {phase === 'list' && (
        <ProductTiles {...list} products={products} coveredHeight={coveredHeight} onScroll={onScroll} />
      )}
      <Loading isLoading={isCovered} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  top: { backgroundColor: colors.white },
  sliding: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  divider: { height: 1, backgroundColor: colors.gray1 },
  filters: { marginBottom: 12 },
  filtersSkeleton: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    height: 55,
    paddingTop: 10,
    paddingLeft: 16,
    overflow: 'hidden',
  },
});
