import { Pressable, StyleSheet, View } from 'react-native';
import { colors, KVIconList, KVPicker, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import type { StarFilterOption } from '../../components/reviewsFilterOptions';
import { FilterPill } from './FilterPill';

/** The values are sent to the reviews service. An empty value means its default order. */
export const reviewSortOptions = [
  { label: 'Show All', value: '' },
  { label: 'Most Relevant', value: 'HasPhotos:desc,Helpfulness:desc,Rating:desc' },
  { label: 'Most Helpful', value: 'Helpfulness:desc' },
  { label: 'Highest to Lowest Rating', value: 'Rating:desc' },
  { label: 'Lowest to Highest Rating', value: 'Rating:asc' },
  { label: 'Most Recent', value: 'SubmissionTime:desc' },
];

interface ReviewFilterProps {
  /** Opens the sheet with all filters. */
  onFilterButtonPress: () => void;
  selectedReviewFilters: readonly StarFilterOption[];
  onFilterPress: (filter: StarFilterOption) => void;
  onClearAll: () => void;
  selectedSort: string;
  onSortSelect: (sort: string) => void;
}

/** The sort order and the filters of the reviews. */
export const ReviewFilter = ({
  onFilterButtonPress,
  selectedReviewFilters,
  onFilterPress,
  onClearAll,
  selectedSort,
  onSortSelect,
}: ReviewFilterProps) => (
  <View testID="review-filter" style={styles.block}>
    <View style={styles.row}>
      <View style={styles.sort}>
        <KVPicker.Chooser
          items={reviewSortOptions}
          index={reviewSortOptions.findIndex(({ value }) => value === selectedSort)}
          unselectedText="Sort By"
          onDone={(index) => onSortSelect(reviewSortOptions[index]!.value)}
          textFieldAccessibility={{ accessibilityLabel: 'Sort By' }}
          style={styles.field}
          valueStyle={styles.value}
        />
      </View>
      <Pressable
        testID="review-filter-icon-button"
        role="button"
        aria-label="review-filter-icon-button"
        onPress={onFilterButtonPress}
        style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
      >
        <SharedIcon icon={KVIconList.funnel} size={18} />
        <Body>Filter</Body>
      </Pressable>
    </View>
    {selectedReviewFilters.length > 0 && (
      <View style={styles.pills}>
        {selectedReviewFilters.map((filter) => (
          <View key={filter.value} testID="selected-review-filter-pill">
            <FilterPill filterName={filter.name} onFilterPillPress={() => onFilterPress(filter)} />
          </View>
        ))}
        <View testID="clear-selected-filters-pill">
          <FilterPill hideIcon filterName="Clear All" onFilterPillPress={onClearAll} />
        </View>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, borderBottomWidth: 1, borderBottomColor: colors.gray1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sort: { flex: 1 },
  field: { height: 44 },
  value: { fontSize: 14 },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colors.gray9,
    borderRadius: 4,
  },
  pressed: { backgroundColor: colors.gray1 },
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
