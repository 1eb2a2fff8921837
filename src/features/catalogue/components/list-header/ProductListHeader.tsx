import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { ProductFindingMethod, ProductFindingMethodLocation } from '@/analytics/payloads/productFinding';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { ProductRoutes } from '@/navigation/routes';
import { PageType } from '../../state/pageType';
import { getProductListData, setProductListState } from '../../state/productListSlice';
import type { VisualCategory } from '../../state/productRecords';
import { ProductFinder } from '../product-finder/ProductFinder';
import { ResultCount } from '../product-list/ResultCount';
import { useShouldShowVisualCategories } from './useShouldShowVisualCategories';
import { VisualCategories } from './VisualCategories';

interface ProductListHeaderProps {
  productListKey: string;
  /** The search that has opened this list. Most shelves have none. */
  searchTerm?: string;
}

/** The content above the products, which scrolls with them. */
export function ProductListHeader({ productListKey, searchTerm }: ProductListHeaderProps) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  const dispatch = useAppDispatch();
  const vehicle = useAppSelector(getDefaultVehicle);
  const {
    productList = [],
    resultCount = 0,
    visualCategories,
    productFinder,
  } = useAppSelector(getProductListData(productListKey)).results ?? {};
  const hasVisualCategories = useShouldShowVisualCategories(productListKey);

  const openCategory = (category: VisualCategory) => {
    const { taxonomyPath, partGroupName, partTypeName } = category;
    const canonicalPath = (partGroupName ? category.canonicalUrl : category.productCanonicalUrl) ?? '';
    const seoUrl = category.productSeoUrl || canonicalPath;
    // Saves the shelf a request for its page type.
    const pageTypeResult = {
      canonicalPath,
      taxonomyPath,
      pageType: PageType.ProductShelf,
      subPageType: PageType.ProductShelf,
    };
    dispatch(setProductListState({ productListKey: seoUrl, newState: { pageTypeResult } }));
    navigation.navigate('Shelf', {
      seoUrl,
      title: partGroupName ?? partTypeName,
      showSearchBar: false,
      productFindingMethod: ProductFindingMethod.VisualSearch,
      productFindingMethodLocation: ProductFindingMethodLocation.VisualSearch,
    });
  };

  const openAllCategories = () => {
    const productRepositoryIdList = productList.map(({ originalPartTypeId }) => originalPartTypeId);
    trackEvent('View All Visual Categories', { searchTerm, productRepositoryIdList });
    navigation.navigate('SearchResults', { title: searchTerm ?? '', keywordSearchVisual: true, searchTerm });
  };

  return (
    <>
      <VisualCategories
        visualCategories={hasVisualCategories ? visualCategories : []}
        style={styles.categories}
        onCategoryPress={openCategory}
        onViewAllPress={openAllCategories}
      >
        <View style={styles.count}>
          <ResultCount resultCount={resultCount} searchTerm={searchTerm} />
        </View>
      </VisualCategories>
      <ProductFinder vehicleInfo={vehicle} productFinder={productFinder} />
    </>
  );
}

const styles = StyleSheet.create({
  categories: {
    paddingTop: 8,
    paddingBottom: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray1,
  },
  count: { paddingVertical: 8, paddingHorizontal: 16 },
});
