import type { StackScreenProps } from '@react-navigation/stack';
import { KVIconList } from '@/components/kv-mobile-components';
import { useFilterPress } from '../../components/quick-filters/useFilterPress';
import type { FilterRoutes } from '../../state/filterRoutes';
import { formatResultCount } from './FilterFooter';
import { FilterValues } from './FilterValues';

/** The sheet of a quick filter, with all values of one group. */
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
      toCaption={formatResultCount}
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
