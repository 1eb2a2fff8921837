import { useNavigation } from '@react-navigation/native';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { useAppSelector } from '@/core/store/hooks';
import { getProductListData, getProductListFiltersByType } from '../../state/productListSlice';
import type { Refinement } from '../../state/productRecords';
import { getFiltersSelectedCount } from './getFiltersSelectedCount';
import { FilterPill, getSettingsIcon, PickerPill, PillFilterCaption } from './pills';
import { useFilterPress } from './useFilterPress';
import { useFilterResync } from './useFilterResync';

interface GroupPillProps {
  name: string;
  values: Refinement[];
  onPress: () => void;
}

/** Opens all values of one group. */
function GroupPill({ name, values, onPress }: GroupPillProps) {
  const count = getFiltersSelectedCount(values);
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
  productListKey: string;
  /** Takes a place in `SORTING_OPTIONS`. */
  onSortChange: (sortIndex: number) => void;
  style?: StyleProp<ViewStyle>;
}

const none: Refinement[] = [];

/** The row above a list that narrows and sorts it. It shows what the list says of itself, nothing of its own. */
export function QuickFilters({ productListKey, onSortChange, style }: QuickFiltersProps) {
  const navigation = useNavigation();
  const { results, sortingIndex = 0 } = useAppSelector(getProductListData(productListKey));
  const {
    selectedFilters = none,
    oneClickFilters = none,
    mappedFilters = {},
    resultCount = 0,
  } = results ?? {};
  const brands = useAppSelector(getProductListFiltersByType(productListKey, 'Brand'));
  const prices = useAppSelector(getProductListFiltersByType(productListKey, 'Price'));
  const pressFilter = useFilterPress(productListKey, 'One Click');
  const skipResync = useFilterResync(productListKey);

  const hasFilters = Object.keys(mappedFilters).length > 0;
  if (!hasFilters && resultCount < 2) return null;

  const isSorted = sortingIndex > 0;
  const badge = selectedFilters.length + (isSorted ? 1 : 0);
  const openAllFilters = () => {
    skipResync();
    navigation.navigate('FilterModals', { screen: 'FilterModal', params: { productListKey } });
  };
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
        contentContainerStyle={styles.pills}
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
        <GroupPill name="Brand" values={brands} onPress={() => openGroup('Brand')} />
        <GroupPill name="Prices" values={prices} onPress={() => openGroup('Price')} />
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { marginTop: 10 },
  // The pills can be pressed a little above and below themselves.
  scroller: { marginVertical: -6 },
  pills: { gap: 8, paddingVertical: 6, paddingHorizontal: 16 },
});
