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
import { openList } from '../../state/listLoads';
import { getProductListData } from '../../state/productListSlice';
import type { Product } from '../../state/productRecords';
import { useShouldShowVisualCategories } from '../list-header/useShouldShowVisualCategories';
import { NoResults } from '../no-results/NoResults';
import { pillStyles } from '../quick-filters/pills';
import { QuickFilters } from '../quick-filters/QuickFilters';
import VehicleBar from '../vehicle-bar/VehicleBar';
import { ProductTiles } from './ProductTiles';
import { ShelfItemSkeleton } from './ShelfItemSkeleton';
import { useListPhase } from './useListPhase';
import { useSlidingTop } from './useSlidingTop';

export interface ProductListProps {
  /** Of the list in the store: the path of a shelf, or a search term. */
  productListKey: string;
  products?: readonly Product[];
  resultCount: number;
  /** Its first page; a next one comes below what is there. */
  isLoadingProductList: boolean;
  /** Asks for the next page. */
  onEndReachedHandler: () => Promise<void>;
  /** Asks once more for the page that has failed. */
  onRetry: () => Promise<void>;
  /** Takes a place in `SORTING_OPTIONS`. */
  handleSortChange: (sortIndex: number) => void;
  searchTerm?: string;
  addMonetateEvent: AddMonetateEvent;
}

/** From the top of the list to the first picture. */
const TILE_TOP = 69;

/** Of the usual filters of a shelf. */
const pillWidths = [72, 65, 127, 121];

const none: readonly Product[] = [];

/** The tiles of a shelf or of search results, with what narrows them above. */
export function ProductList({ products = none, handleSortChange, ...list }: ProductListProps) {
  const { productListKey, searchTerm, onRetry } = list;
  const vehicle = useAppSelector(getDefaultVehicle);
  const isCovered = useIsCovered(useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS));
  const { results } = useAppSelector(getProductListData(productListKey));
  const hasVisualCategories = useShouldShowVisualCategories(productListKey);
  const phase = useListPhase(productListKey, list.isLoadingProductList);
  const { isFixed, space, offset, onScroll, top } = useSlidingTop(phase);

  // They come once more with their prices, which is no other view.
  const productIds = products.map(({ id }) => id).join('\n');
  useEffect(() => {
    if (productIds) void logAppsFlyerEvent('af_list_view', { af_content_list: productIds.split('\n') });
  }, [productIds]);

  useEffect(() => openList(productListKey), [productListKey]);

  return (
    <View testID="shelf-screen" style={styles.screen}>
      <Animated.View
        {...top}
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
            <View style={styles.filtersToCome}>
              {pillWidths.map((width) => (
                <SkeletonBar key={width} style={[pillStyles.pill, { width }]} />
              ))}
            </View>
          )
        )}
        {!hasVisualCategories && <View style={styles.divider} />}
      </Animated.View>
      {phase === 'loading' && (
        <View style={{ paddingTop: space + TILE_TOP }}>
          <ShelfItemSkeleton />
          <ShelfItemSkeleton />
        </View>
      )}
      {phase === 'empty' && (
        <NoResults
          searchText={searchTerm}
          testID="no-results"
          accessibilityLabel="no-results"
          style={{ paddingTop: space + (searchTerm ? 16 : 24) }}
        />
      )}
      {phase === 'failed' && <ErrorStateView onRetry={onRetry} />}
      {phase === 'list' && <ProductTiles {...list} products={products} space={space} onScroll={onScroll} />}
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
  filtersToCome: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    height: 55,
    paddingTop: 10,
    paddingLeft: 16,
    overflow: 'hidden',
  },
});
