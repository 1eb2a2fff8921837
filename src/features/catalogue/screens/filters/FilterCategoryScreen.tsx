import type { StackScreenProps } from '@react-navigation/stack';
import { KVIconList } from '@/components/kv-mobile-components';
import type { FilterRoutes } from '../../state/filterRoutes';
import { FilterValues } from './FilterValues';

/** All values of a group. `FilterModal` shows only the first few. */
export const FilterCategoryScreen = ({
  navigation,
  route: {
    params: { productListKey, refinementType, onFilterPress },
  },
}: StackScreenProps<FilterRoutes, 'FilterCategoryScreen'>) => (
  <FilterValues
    productListKey={productListKey}
    group={refinementType}
    toCaption={(count) => `${count} Results`}
    close={{
      icon: KVIconList.caretBackIos,
      size: 24,
      name: 'Go back',
      testID: 'back-button',
      onPress: navigation.goBack,
    }}
    applyTestID="filter-category-apply"
    onFilterPress={onFilterPress}
  />
);
