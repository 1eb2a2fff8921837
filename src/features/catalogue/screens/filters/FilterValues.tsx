import type { ComponentProps } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Caption, MAX_FONT_SCALE, Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { getProductListData, getProductListFiltersByType } from '../../state/productListSlice';
import type { Refinement } from '../../state/productRecords';
import { FilterFailure } from './FilterFailure';
import { FilterFooter } from './FilterFooter';
import { FilterHeader } from './FilterHeader';
import { renderListCell } from './renderListCell';

interface FilterValuesProps {
  productListKey: string;
  group: string;
  /** Formats the number of products. */
  toCaption: (count: number) => string;
  close: Omit<ComponentProps<typeof FilterHeader>, 'children'>;
  applyTestID: string;
  onFilterPress: (filter: Refinement) => void;
}

/** A list of all values of a group. */
export function FilterValues({
  productListKey,
  group,
  toCaption,
  close,
  applyTestID,
  onFilterPress,
}: FilterValuesProps) {
  const { results, loading } = useAppSelector(getProductListData(productListKey));
  const values = useAppSelector(getProductListFiltersByType(productListKey, group));
  return (
    <View style={styles.screen}>
      <FilterHeader {...close}>
        <Title role="heading" maxFontSizeMultiplier={MAX_FONT_SCALE}>
          {group}
        </Title>
        <Caption maxFontSizeMultiplier={MAX_FONT_SCALE}>{toCaption(results?.resultCount ?? 0)}</Caption>
      </FilterHeader>
      <FilterFailure productListKey={productListKey} />
      <FlatList
        data={values}
        keyExtractor={({ filterId }) => filterId}
        renderItem={({ item }) => renderListCell(item, onFilterPress, group)}
        style={styles.list}
        contentContainerStyle={styles.values}
      />
      <FilterFooter apply={{ label: 'APPLY', testID: applyTestID, onPress: close.onPress }} />
      <Loading isLoading={!!loading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  list: { flex: 1, borderTopWidth: 1, borderTopColor: colors.gray2 },
  values: { paddingVertical: 8, paddingHorizontal: 16 },
});
