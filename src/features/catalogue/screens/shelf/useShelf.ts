import { useEffect, useMemo } from 'react';
import { SCREENS } from '@/analytics/screens/screens';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { calmAnimation } from '@/navigation/stack/calmAnimation';
import type { ProductListProps } from '../../components/product-list/ProductList';
import { useProductList } from '../../components/product-list/useProductList';
import { fetchShelfProducts } from '../../state/fetchShelfProducts';
import type { ShelfProps } from './ShelfScreen';

export function useShelf({ navigation, route }: ShelfProps): ProductListProps {
  const { seoUrl: productListKey, searchTerm, shopCategories, animationEnabled } = route.params;
  const screen = useMemo(
    () => SCREENS.createShelfScreenInfo((shopCategories ?? []).map(({ label }) => label)),
    [shopCategories],
  );
  useCurrentScreenOnReturn(screen);

  // Opened without a transition, it still leaves with one.
  useEffect(() => {
    if (animationEnabled === false) navigation.setOptions({ animation: calmAnimation() });
  }, [navigation, animationEnabled]);

  const list = useProductList({
    productListKey,
    plainUrl: productListKey,
    fetchProducts: (load) => fetchShelfProducts({ ...load, productListKey, route }),
    isFocused: navigation.isFocused,
  });
  return { ...list, searchTerm };
}
