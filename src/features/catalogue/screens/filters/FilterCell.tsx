import { StyleSheet, View } from 'react-native';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { getFiltersSelectedCount } from '../../components/quick-filters/getFiltersSelectedCount';
import type { Refinement } from '../../state/productRecords';
import { renderListCell } from './renderListCell';

interface FilterCellProps {
  headerTitle: string;
  refinements: Refinement[];
  /** Shows all filters if undefined. */
  visibleFilterCount?: number;
  onFilterPress: (filter: Refinement) => void;
  onViewAll: (group: string) => void;
}

/** A group of filters. A long one shows only the first few, with a link to all. */
export function FilterCell({
  headerTitle,
  refinements,
  visibleFilterCount,
  onFilterPress,
  onViewAll,
}: FilterCellProps) {
  const selectedCount = getFiltersSelectedCount(refinements);
  const visibleFilters = visibleFilterCount ? refinements.slice(0, visibleFilterCount) : refinements;
  return (
    <View style={styles.cell}>
      <Title role="heading" testID="filter-category-title" style={styles.title}>
        {selectedCount > 1 ? `${headerTitle} (${selectedCount})` : headerTitle}
      </Title>
      {visibleFilters.map((filter) => renderListCell(filter, onFilterPress, headerTitle))}
      {visibleFilters.length < refinements.length && (
        <LinkButton
          title="View All"
          accessibilityLabel={`View All ${headerTitle}`}
          onPress={() => onViewAll(headerTitle)}
          style={styles.link}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { paddingVertical: 16, paddingHorizontal: 16, borderTopWidth: 1, borderTopColor: colors.gray1 },
  title: { marginBottom: 4 },
  link: { alignSelf: 'flex-start', paddingVertical: 8 },
});
