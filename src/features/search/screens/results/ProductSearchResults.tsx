/*
 * Shows the products of a search by connecting the shared product list to the search request. The
 * hook decides when to load, and this screen supplies the request.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { SCREENS } from '@/analytics/screens/screens';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { ProductList } from '@/features/catalogue/components/product-list/ProductList';
import { useProductList } from '@/features/catalogue/components/product-list/useProductList';
import type { ProductRoutes } from '@/navigation/routes';
import { ALL_RESULTS, fetchSearchProducts } from '../../state/searchThunks';

type ProductSearchResultsProps = StackScreenProps<ProductRoutes, 'ProductSearchResults'>;

/** The products found by a search. A search with a single possible target is replaced by that page. */
export function ProductSearchResults({ navigation, route }: ProductSearchResultsProps) {
  const { searchTerm } = route.params;
  useCurrentScreenOnReturn(SCREENS.SEARCH_PRODUCTS_RESULT);
  // The search term is the key of the list, and ALL_RESULTS stands for the list without filters.
  const list = useProductList({
    productListKey: searchTerm,
    plainUrl: ALL_RESULTS,
    // The route and navigation go along because the request may end in a redirect, which has to
    // replace this screen.
    fetchProducts: (load) => fetchSearchProducts({ ...load, searchTerm, route, navigation }),
    isFocused: navigation.isFocused,
  });
  return <ProductList {...list} searchTerm={searchTerm} />;
}
