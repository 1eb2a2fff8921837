import type { StackScreenProps } from '@react-navigation/stack';
import { KVIconList } from '@/components/kv-mobile-components';
import { useFilterPress } from '../../components/quick-filters/useFilterPress';
import type { FilterRoutes } from '../../state/filterRoutes';
import { toResultCount } from './FilterFooter';
import { FilterValues } from './FilterValues';

/** Narrows a list by one group alone. */
export function QuickFilterModal({
  navigation,
  route: {
    params: { productListKey, refinementType },
  },
}: StackScreenProps<FilterRoutes, 'QuickFilterModal'>) {
  const onFilterPress = useFilterPress(productListKey, 'Quick Filter');
  return (
    <FilterValues
      productListKey={productListKey}
      group={refinementType}
      toCaption={toResultCount}
      close={{
        icon: KVIconList.closeIos,
        size: 28,
        name: 'close',
        testID: 'close-quick-filter-modal',
        onPress: navigation.goBack,
      }}
      applyTestID="quick-filter-modal-apply"
      onFilterPress={onFilterPress}
    />
  );
}
