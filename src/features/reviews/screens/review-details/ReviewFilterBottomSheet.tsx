import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { Checkbox } from '@/design-system/checkbox/Checkbox';
import type { RootRoutes } from '@/navigation/routes';
import { isFilterSelected, reviewsFilterOptions, toggleFilter } from '../../components/reviewsFilterOptions';

const Separator = () => <View style={styles.separator} />;

/** Lets the customer choose filters. They only apply after "Done". */
export function ReviewFilterBottomSheet({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'ReviewFilterBottomSheet'>) {
  const { selectedReviewFilters, onFilterDone } = route.params;
  const [filters, setFilters] = useState(selectedReviewFilters);

  const finish = () => {
    navigation.goBack();
    onFilterDone([...filters]);
  };

  return (
    <SheetScrollView spaceBelow={0}>
      <Title size={3} role="heading" testID="filter-modal-title" style={styles.title}>
        Filter By
      </Title>
      <View style={styles.band} />
      <FlatList
        testID="filter-modal-list"
        scrollEnabled={false}
        data={reviewsFilterOptions}
        keyExtractor={({ value }) => value}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <Checkbox
            checked={isFilterSelected(filters, item)}
            onToggle={() => setFilters((others) => toggleFilter(others, item))}
            label={item.name}
            style={styles.option}
          />
        )}
      />
      <Button
        size="large"
        onPress={finish}
        style={styles.button}
        attributes={{ testID: 'filter-modal-done-button', accessibilityLabel: 'filter-modal-done-button' }}
      >
        Done
      </Button>
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingVertical: 12 },
  band: { height: 8, backgroundColor: colors.gray1 },
  separator: { height: 1, backgroundColor: colors.gray2 },
  option: { minHeight: 48, paddingHorizontal: 16 },
  button: { margin: 16 },
});
