import type { StackScreenProps } from '@react-navigation/stack';
import { SCREENS } from '@/analytics/screens/screens';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { ProductList } from '@/features/catalogue/components/product-list/ProductList';
import { useProductList } from '@/features/catalogue/components/product-list/useProductList';
import type { ProductRoutes } from '@/navigation/routes';
import { ALL_RESULTS, fetchSearchProducts } from '../../state/searchThunks';

type ProductSearchResultsProps = StackScreenProps<ProductRoutes, 'ProductSearchResults'>;

/** The products that a search has found. A search that can only mean one page puts that in its place. */
export function ProductSearchResults({ navigation, route }: ProductSearchResultsProps) {
  const { searchTerm } = route.params;
  useCurrentScreenOnReturn(SCREENS.SEARCH_PRODUCTS_RESULT);
  const list = useProductList({
    productListKey: searchTerm,
    plainUrl: ALL_RESULTS,
    fetchProducts: (load) => fetchSearchProducts({ ...load, searchTerm, route, navigation }),
    isFocused: navigation.isFocused,
  });
  return <ProductList {...list} searchTerm={searchTerm} />;
}
