import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useMemo } from 'react';
import { SCREENS } from '@/analytics/screens/screens';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import type { ProductRoutes } from '@/navigation/routes';
import { withReducedMotion } from '@/navigation/stack/animations';
import { ProductList, type ProductListProps } from '../components/product-list/ProductList';
import { useProductList } from '../components/product-list/useProductList';
import { fetchShelfProducts } from '../state/fetchShelfProducts';

type ShelfProps = StackScreenProps<ProductRoutes, 'Shelf'>;

function useShelf({ navigation, route }: ShelfProps): ProductListProps {
  const { seoUrl: productListKey, searchTerm, shopCategories, animationEnabled } = route.params;
  const screen = useMemo(
    () => SCREENS.createShelfScreenInfo((shopCategories ?? []).map(({ label }) => label)),
    [shopCategories],
  );
  useCurrentScreenOnReturn(screen);

  // Opened without a transition, it still leaves with one.
  useEffect(() => {
    if (animationEnabled === false) navigation.setOptions({ animation: withReducedMotion() });
  }, [navigation, animationEnabled]);

  const list = useProductList({
    productListKey,
    plainUrl: productListKey,
    fetchProducts: (load) => fetchShelfProducts({ ...load, productListKey, route }),
    isFocused: navigation.isFocused,
  });
  return { ...list, searchTerm };
}

const Shelf = (props: ShelfProps) => <ProductList {...useShelf(props)} />;

/** The parts of a category, of a brand or of a search that has led here. Another path under the same title is a new shelf. */
export const ShelfScreen = (props: ShelfProps) => <Shelf key={props.route.params.seoUrl} {...props} />;
