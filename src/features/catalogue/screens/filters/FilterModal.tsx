import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, KVIconList, KVPicker } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { announce } from '@/platform/screen-reader';
import { useFilterPress } from '../../components/quick-filters/useFilterPress';
import { useListActions } from '../../components/quick-filters/useListActions';
import type { FilterRoutes } from '../../state/filterRoutes';
import { getProductListData } from '../../state/productListSlice';
import { SORTING_OPTIONS } from '../../state/sortingOptions';
import { FilterCell } from './FilterCell';
import { FilterFailure } from './FilterFailure';
import { FilterFooter, formatResultCount } from './FilterFooter';
import { FilterHeader } from './FilterHeader';
import { SelectedFilterPill } from './SelectedFilterPill';
import { SortIcon } from './SortIcon';

const sortItems = [...SORTING_OPTIONS];
const MAX_VALUES = 5;

/** All filters and the sort order of a list. Filters apply at once, and the sort order applies with "APPLY". */
export function FilterModal({
  navigation,
  route: {
    params: { productListKey },
  },
}: StackScreenProps<FilterRoutes, 'FilterModal'>) {
  const { results = {}, sortingIndex = 0, loading } = useAppSelector(getProductListData(productListKey));
  const { resultCount = 0, mappedFilters = {}, selectedFilters = [] } = results;
  const onFilterPress = useFilterPress(productListKey, 'Standard');
  const { sort, reset } = useListActions(productListKey);
  /**
   * Undefined until the customer chooses an order here. Until then the list's order shows, which may still be loading.
   */
  const [chosenSort, setChosenSort] = useState<number>();
  const pendingSort = chosenSort ?? sortingIndex;
  const isStacked = useIsStacked();

  const apply = () => {
    if (pendingSort !== sortingIndex) sort(pendingSort);
    navigation.goBack();
  };
  const clear = () => {
    setChosenSort(undefined);
    reset();
  };

  return (
    <View style={styles.screen}>
      <FilterHeader
        icon={KVIconList.closeIos}
        size={32}
        name="close"
        testID="close-filter-modal"
        onPress={navigation.goBack}
      />
      <FilterFailure productListKey={productListKey} />
      <ScrollView style={styles.body}>
        <View style={styles.title}>
          <Title size={3} role="heading">
            Filter & Sort
          </Title>
          <Caption>{formatResultCount(resultCount)}</Caption>
        </View>
        <View style={[styles.sort, isStacked && styles.wrappingSort]}>
          <SortIcon />
          <Title role="heading">Sort by</Title>
          <View style={isStacked ? styles.pickerBelow : styles.picker}>
            <KVPicker.Chooser
              items={sortItems}
              index={pendingSort}
              onDone={setChosenSort}
              onTogglePicker={(isOpen) => announce(isOpen ? 'Expanded' : '')}
              textFieldAccessibility={{ accessibilityLabel: 'Sort order' }}
              style={styles.field}
              valueStyle={styles.value}
            />
          </View>
        </View>
        <View style={styles.band} />
        {selectedFilters.length > 0 && (
          <ScrollView
            horizontal
            bounces={false}
            showsHorizontalScrollIndicator={false}
            testID="filterbar-selected-filter-list"
            contentContainerStyle={styles.selectedFilters}
          >
            {selectedFilters.map((filter) => (
              <SelectedFilterPill
                key={`${filter.filterGroup}-${filter.filterId}`}
                filter={filter}
                onPress={onFilterPress}
              />
            ))}
          </ScrollView>
        )}
        {Object.entries(mappedFilters).map(([group, refinements]) => (
          <FilterCell
            key={group}
            headerTitle={group}
            refinements={refinements}
            visibleFilterCount={MAX_VALUES}
            onFilterPress={onFilterPress}
            onViewAll={(refinementType) =>
              navigation.navigate('FilterCategoryScreen', { refinementType, productListKey, onFilterPress })
            }
          />
        ))}
      </ScrollView>
      <FilterFooter
        reset={{ label: 'Reset', testID: 'filter-modal-reset', onPress: clear }}
        apply={{ label: 'APPLY', testID: 'filter-modal-apply', onPress: apply }}
      />
      <Loading isLoading={!!loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  body: { flex: 1 },
  title: { gap: 4, paddingHorizontal: 16, paddingBottom: 16 },
  sort: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  wrappingSort: { flexWrap: 'wrap' },
  picker: { flex: 1, marginLeft: 8 },
  pickerBelow: { width: '100%' },
  field: { minHeight: 44 },
  value: { fontSize: 14 },
  band: { height: 16, backgroundColor: colors.gray2 },
  selectedFilters: { gap: 8, padding: 16 },
});
