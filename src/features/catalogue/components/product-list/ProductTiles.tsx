import { useCallback, useEffect } from 'react';
import { FlatList, type FlatListProps, type ListRenderItem, StyleSheet, View } from 'react-native';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReconnect } from '@/platform/network-state/useOnReconnect';
import { announce } from '@/platform/screen-reader';
import { getProductListData } from '../../state/productListSlice';
import type { Product } from '../../state/productRecords';
import { retrySkuDetails } from '../../state/skuDetailsThunks';
import { ProductListHeader } from '../list-header/ProductListHeader';
import { useShouldShowVisualCategories } from '../list-header/useShouldShowVisualCategories';
import { NO_DETAILS, ShelfProductItem } from '../product-tile/ShelfProductItem';
import type { ProductListProps } from './ProductList';
import { ResultCount } from './ResultCount';

interface ProductTilesProps extends Omit<ProductListProps, 'handleSortChange' | 'isLoadingProductList'> {
  products: readonly Product[];
  /** Left free at the top, for what lies over it. */
  space: number;
  onScroll: FlatListProps<Product>['onScroll'];
}

/** A slow phone has the first tiles sooner, and follows a finger better, than with the usual ten at a time. */
export const inSmallBatches = {
  initialNumToRender: 3,
  maxToRenderPerBatch: 3,
  windowSize: 5,
  updateCellsBatchingPeriod: 16,
};

// Part numbers repeat, and a part may come again on the next page when the shelf has changed meanwhile.
const toKey = ({ skuNumber }: Product, index: number) => `${skuNumber} ${index}`;

/** The tiles that have come, and what of the list has not. */
export function ProductTiles({
  productListKey,
  products,
  resultCount,
  searchTerm,
  onEndReachedHandler,
  onRetry,
  addMonetateEvent,
  space,
  onScroll,
}: ProductTilesProps) {
  const dispatch = useAppDispatch();
  const { failedLoad } = useAppSelector(getProductListData(productListKey));
  // It ends with these tiles: what the former ones still wait for must not hold up the next page of these.
  const [runOne, isLoadingNextProductBatch] = useOneAtATime();
  const hasVisualCategories = useShouldShowVisualCategories(productListKey);
  const isIncomplete = products.some(({ hasNoSkuDetails }) => hasNoSkuDetails);
  useEffect(() => {
    if (isIncomplete) announce(NO_DETAILS);
  }, [isIncomplete]);

  const retryDetails = useCallback(
    () => void dispatch(retrySkuDetails(productListKey)),
    [dispatch, productListKey],
  );
  const renderItem = useCallback<ListRenderItem<Product>>(
    ({ item }) => (
      <ShelfProductItem item={item} addMonetateEvent={addMonetateEvent} onRetryDetails={retryDetails} />
    ),
    [addMonetateEvent, retryDetails],
  );

  useOnReconnect(() => {
    if (isIncomplete) retryDetails();
  });

  return (
    <FlatList
      testID="shelf-list"
      data={products}
      keyExtractor={toKey}
      renderItem={renderItem}
      {...inSmallBatches}
      onScroll={onScroll}
      scrollEventThrottle={16}
      onEndReached={() => {
        if (products.length < resultCount) void runOne(onEndReachedHandler);
      }}
      onEndReachedThreshold={3}
      contentContainerStyle={{ paddingTop: space }}
      ListHeaderComponent={
        <>
          {failedLoad?.pageNumber === 1 && (
            <ListFailure text="We couldn't update this list." onRetry={onRetry} />
          )}
          <ProductListHeader productListKey={productListKey} searchTerm={searchTerm} />
          {!hasVisualCategories && (
            <View style={styles.count}>
              {resultCount > 0 && <ResultCount resultCount={resultCount} searchTerm={searchTerm} />}
            </View>
          )}
        </>
      }
      ListFooterComponent={
        failedLoad && failedLoad.pageNumber > 1 ? (
          <ListFailure text="We couldn't load more parts." onRetry={() => void runOne(onRetry)} />
        ) : (
          <View style={styles.footer}>
            <Loading isLoading={isLoadingNextProductBatch} />
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  count: { justifyContent: 'center', minHeight: 41, paddingHorizontal: 16 },
  footer: { height: 55 },
});
