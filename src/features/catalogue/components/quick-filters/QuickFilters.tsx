/*
 * Renders a scrolling row of filter and sort pills for one product list and derives their
 * highlight, labels and visibility from the store. Presses take three paths: a one-click filter
 * goes to the press handler, which reloads the list; a sort order goes to the caller; the general
 * and group pills open modal screens. Before a modal opens, the resync of the analytics filters is
 * switched off for the way back.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { useAppSelector } from '@/core/store/hooks';
import { getProductListData, getProductListFiltersByType } from '../../state/productListSlice';
import type { Refinement } from '../../state/productRecords';
import { getFiltersSelectedCount } from './getFiltersSelectedCount';
import { FilterPill, getSettingsIcon, PickerPill, PillFilterCaption } from './FilterPill';
import { useFilterPress } from './useFilterPress';
import { useFilterResync } from './useFilterResync';

interface GroupQuickFilterProps {
  name: string;
  values: Refinement[];
  onPress: () => void;
}

/** Opens a sheet with all values of a group. */
function GroupQuickFilter({ name, values, onPress }: GroupQuickFilterProps) {
  const count = getFiltersSelectedCount(values);
  // A group without values has nothing to choose from, so it gets no pill.
  if (values.length === 0) return null;
  return (
    <FilterPill toggleStyle={count > 0} onPressFilter={onPress}>
      <PillFilterCaption toggleStyle={count > 0}>
        {count > 0 ? ` ${name} (${count})` : name}
      </PillFilterCaption>
      <SharedIcon icon={KVIconList.caretDownIos} size={16} color={count > 0 ? colors.gray1 : colors.gray6} />
    </FilterPill>
  );
}

interface QuickFiltersProps {
  /**
   * The selectors, the press handler, the resync and the modals all get this key, so they work on
   * the same list.
   */
  productListKey: string;
  /** Called with an index in `SORTING_OPTIONS`. */
  onSortChange: (sortIndex: number) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shared by all renders, so the fallback keeps its identity.
 */
const none: Refinement[] = [];

/** The row of filters above a list. Its state comes only from the list in the store. */
export function QuickFilters({ productListKey, onSortChange, style }: QuickFiltersProps) {
  const navigation = useNavigation();
  // Until there are results, the fallbacks give no filters and a count of 0, and the row renders
  // nothing.
  const { results, sortingIndex = 0 } = useAppSelector(getProductListData(productListKey));
  const {
    selectedFilters = none,
    oneClickFilters = none,
    mappedFilters = {},
    resultCount = 0,
  } = results ?? {};
  const brands = useAppSelector(getProductListFiltersByType(productListKey, 'Brand'));
  const prices = useAppSelector(getProductListFiltersByType(productListKey, 'Price'));
  // The type makes the handler look up a pressed filter among the one-click filters of the current
  // list.
  const pressFilter = useFilterPress(productListKey, 'One Click');
  const skipResync = useFilterResync(productListKey);

  const hasFilters = Object.keys(mappedFilters).length > 0;
  // Sorting needs at least two products. A single product with filters keeps the row, but without
  // the sort pill. This return has to stay below the hooks, which must run in the same order on
  // every render.
  if (!hasFilters && resultCount < 2) return null;

  // Index 0 is the default order, so it counts as not sorted.
  const isSorted = sortingIndex > 0;
  // Two selected filters and a changed sort order give 3. At 0, the caption shows the word
  // "Filter" instead of a number.
  const badge = selectedFilters.length + (isSorted ? 1 : 0);
  // The skip holds for one return of the focus only, so it has to be requested each time, before
  // navigating.
  const openAllFilters = () => {
    skipResync();
    navigation.navigate('FilterModals', { screen: 'FilterModal', params: { productListKey } });
  };
  // The type must match the one that the selectors above use: the pill named "Prices" opens the
  // type "Price".
  const openGroup = (refinementType: 'Brand' | 'Price') => {
    skipResync();
    navigation.navigate('FilterModals', {
      screen: 'QuickFilterModal',
      params: { refinementType, productListKey },
    });
  };

  return (
    <View style={[styles.row, style]}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.filters}
      >
        {hasFilters && (
          <FilterPill
            toggleStyle={badge > 0}
            label={badge > 0 ? `Filter, ${badge} selected` : 'Filter'}
            onPressFilter={openAllFilters}
          >
            {getSettingsIcon(badge > 0)}
            <PillFilterCaption toggleStyle={badge > 0}>{badge || 'Filter'}</PillFilterCaption>
          </FilterPill>
        )}
        {oneClickFilters.map((filter) => (
          <FilterPill
            key={filter.filterId}
            toggleStyle={filter.selected}
            label={filter.selected ? `${filter.name}, selected` : filter.name}
            onPressFilter={() => pressFilter(filter)}
          >
            <PillFilterCaption toggleStyle={filter.selected}>{filter.name}</PillFilterCaption>
          </FilterPill>
        ))}
        {resultCount > 1 && (
          <PickerPill pickerChooserToggle={isSorted} sortingIndex={sortingIndex} onDonePress={onSortChange} />
        )}
        <GroupQuickFilter name="Brand" values={brands} onPress={() => openGroup('Brand')} />
        <GroupQuickFilter name="Prices" values={prices} onPress={() => openGroup('Price')} />
      </ScrollView>
    </View>
  );
}

/**
 * The vertical padding of 6 equals the pills' `hitSlop`, and the margin of -6 cancels it in the
 * layout. Change the three values together.
 */
const styles = StyleSheet.create({
  row: { marginTop: 10 },
  // Leaves room for the touch areas, which are higher than the quick filters.
  scroller: { marginVertical: -6 },
  filters: { gap: 8, paddingVertical: 6, paddingHorizontal: 16 },
});
