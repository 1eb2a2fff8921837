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
  /** The height of the header, which covers the top of the list. */
  coveredHeight: number;
  onScroll: FlatListProps<Product>['onScroll'];
}

/** With the default of ten tiles at a time, slow phones show the first tiles late, and scrolling stutters. */
export const smallBatches = {
  initialNumToRender: 3,
  maxToRenderPerBatch: 3,
  windowSize: 5,
  updateCellsBatchingPeriod: 16,
};

// The index makes the key unique: a product can appear again on the next page if the shelf has changed meanwhile.
const toKey = ({ skuNumber }: Product, index: number) => `${skuNumber} ${index}`;

/** The loaded tiles. Below them, a loading indicator or an error for the next page. */
export function ProductTiles({
  productListKey,
  products,
  resultCount,
  searchTerm,
  onEndReachedHandler,
  onRetry,
  addMonetateEvent,
  coveredHeight,
  onScroll,
}: ProductTilesProps) {
  const dispatch = useAppDispatch();
  const { failedLoad } = useAppSelector(getProductListData(productListKey));
  // This state is here and not in `ProductList`, so that it ends with these tiles: a page of the previous list that
  // still loads must not block the next page of this one.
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
      {...smallBatches}
      onScroll={onScroll}
      scrollEventThrottle={16}
      onEndReached={() => {
        if (products.length < resultCount) void runOne(onEndReachedHandler);
      }}
      onEndReachedThreshold={3}
      contentContainerStyle={{ paddingTop: coveredHeight }}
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
