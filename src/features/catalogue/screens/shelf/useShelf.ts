import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { useTrackMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { SCREENS } from '@/analytics/screens/screens';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useCurrentScreenOnReturn';
import { useLoadForShopping } from '@/core/shopping/useLoadForShopping';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getState } from '@/core/store/storeAccess';
import type { ProductListProps } from '@/features/catalogue/components/product-list/ProductList';
import { getProductListData, PRODUCTS_BATCH_COUNT } from '@/features/catalogue/state/productListSlice';
import { fetchShelfProducts } from '@/features/catalogue/state/productListThunks';
import { calmAnimation } from '@/navigation/stack/calmAnimation';
import type { ShelfProps } from './ShelfScreen';

/** Loads a shelf for the vehicle and the store, and again when one of them changes: with its filters and its sort. */
export function useShelf({ navigation, route }: ShelfProps): ProductListProps {
  const { seoUrl: productListKey, searchTerm, shopCategories } = route.params;
  const dispatch = useAppDispatch();
  const list = useAppSelector(getProductListData(productListKey));
  const isFocused = useIsFocused();
  const { addMonetateEvent } = useTrackMonetateEvent();
  const [isLoadingNextProductBatch, setLoadingNextProductBatch] = useState(false);
  const isOpen = useRef(false);

  const screen = useMemo(
    () => SCREENS.createShelfScreenInfo((shopCategories ?? []).map(({ label }) => label)),
    [shopCategories],
  );
  useCurrentScreenOnReturn(screen);

  const reload = useLoadForShopping(async () => {
    const isReload = isOpen.current;
    isOpen.current = true;
    const { sortingIndex } = getProductListData(productListKey)(getState());
    const shelf = { productListKey, route, addMonetateEvent, shouldTrackScreen: navigation.isFocused() };
    // The same shelf may lie beneath, narrowed and sorted. This one opens plain.
    const plain = { refinementUrl: productListKey, sortIndex: sortingIndex && 0 };
    const load = dispatch(
      fetchShelfProducts(isReload ? { ...shelf, mayDropFilters: true } : { ...shelf, ...plain }),
    );
    // Opened without a transition, it still leaves with one.
    if (route.params.animationEnabled === false) navigation.setOptions({ animation: calmAnimation() });
    await load;
  });

  // The same shelf above this one has taken the list along as it closed.
  const isGone = isFocused && !list.newestLoad;
  useEffect(() => {
    // The first load has begun since this was drawn.
    const isLoading = !!getProductListData(productListKey)(getState()).newestLoad;
    if (isGone && isOpen.current && !isLoading) void reload();
  }, [isGone, productListKey, reload]);

  const { productList: products = [], resultCount = 0 } = list.results ?? {};

  async function loadPage(pageNumber: number) {
    setLoadingNextProductBatch(true);
    await dispatch(fetchShelfProducts({ pageNumber, productListKey, addMonetateEvent }));
    setLoadingNextProductBatch(false);
  }

  return {
    productListKey,
    products,
    resultCount,
    isLoadingProductList: !!list.loading,
    isLoadingNextProductBatch,
    searchTerm,
    addMonetateEvent,
    onEndReachedHandler: () => {
      if (isLoadingNextProductBatch || products.length >= resultCount) return;
      void loadPage(Math.round(products.length / PRODUCTS_BATCH_COUNT) + 1);
    },
    onRetry: () => {
      const { pageNumber = 1, ...load } = list.failedLoad ?? {};
      if (pageNumber > 1) void loadPage(pageNumber);
      else void dispatch(fetchShelfProducts({ ...load, productListKey, route, addMonetateEvent }));
    },
    handleSortChange: (sortIndex) => {
      if (sortIndex !== list.sortingIndex)
        void dispatch(fetchShelfProducts({ productListKey, sortIndex, route, addMonetateEvent }));
    },
  };
}
