import type { StackScreenProps } from '@react-navigation/stack';
import { KVIconList } from '@/components/kv-mobile-components';
import { useListChanges } from '../../components/quick-filters/useListChanges';
import type { FilterRoutes } from '../../state/filterRoutes';
import { FilterValues } from './FilterValues';
import { getTapUrl } from './getTapUrl';
import { toResultCount } from './toResultCount';

/** Narrows a list by one group alone. */
export function QuickFilterModal({
  navigation,
  route: {
    params: { productListKey, refinementType },
  },
}: StackScreenProps<FilterRoutes, 'QuickFilterModal'>) {
  const { toggleFilter } = useListChanges(productListKey);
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
      onFilterPress={(filter) => toggleFilter(filter, 'Quick Filter', getTapUrl(filter))}
    />
  );
}
