import type { StackScreenProps } from '@react-navigation/stack';
import { KVIconList } from '@/components/kv-mobile-components';
import type { FilterRoutes } from '../../state/filterRoutes';
import { FilterValues } from './FilterValues';

/** The group that `FilterModal` has cut short. */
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
