import { useRef } from 'react';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { useLoadForShopping } from '@/core/shopping/useLoadForShopping';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { AppThunk } from '@/core/store/store';
import type { ProductListLoad } from '../../state/loadProductList';
import { getProductListData, PRODUCTS_BATCH_COUNT } from '../../state/productListSlice';
import type { ProductListProps } from './ProductList';

interface ListSource {
  productListKey: string;
  /** The refinement URL of the list without filters. */
  plainUrl: string;
  fetchProducts: (load: ProductListLoad) => AppThunk<Promise<void>>;
  isFocused: () => boolean;
}

/**
 * Loads a list for the vehicle and the store. When one of them changes, the list loads again with its filters and its
 * order.
 */
export function useProductList(source: ListSource): Omit<ProductListProps, 'searchTerm'> {
  const { productListKey, plainUrl, fetchProducts } = source;
  const dispatch = useAppDispatch();
  const list = useAppSelector(getProductListData(productListKey));
  const { addMonetateEvent } = useTrackMonetateEvent();
  const isOpen = useRef(false);

  const load = (options: Partial<ProductListLoad>) =>
    dispatch(fetchProducts({ addMonetateEvent, ...options }));

  useLoadForShopping(async () => {
    const isReload = isOpen.current;
    isOpen.current = true;
    // The same list may already be open below this screen, with filters. This screen starts without filters.
    const options = isReload ? { mayDropFilters: true } : { refinementUrl: plainUrl, sortIndex: 0 };
    await load({ ...options, shouldTrackScreen: source.isFocused() });
  });

  const { productList: products = [], resultCount = 0 } = list.results ?? {};

  return {
    productListKey,
    products,
    resultCount,
    isLoadingProductList: !!list.loading,
    addMonetateEvent,
    onEndReachedHandler: () => load({ pageNumber: Math.round(products.length / PRODUCTS_BATCH_COUNT) + 1 }),
    onRetry: () => load(list.failedLoad ?? {}),
    handleSortChange: (sortIndex) => {
      // A list with another order may be in flight.
      if (list.loading || sortIndex !== list.sortingIndex) void load({ sortIndex });
    },
  };
}
