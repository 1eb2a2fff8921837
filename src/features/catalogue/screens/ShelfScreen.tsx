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

  // A shelf that opened without an animation still closes with one.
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

/** The parts of a category, a brand or a search. The key makes another path a new shelf, even with the same title. */
export const ShelfScreen = (props: ShelfProps) => <Shelf key={props.route.params.seoUrl} {...props} />;
