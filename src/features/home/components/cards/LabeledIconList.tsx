/*
 * Draws categories as a column of touchable cells and passes the pressed category back to the
 * caller. The keys are positions, so labels needn't be unique.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { CategoryCell } from '@/features/catalogue/components/categories/CategoryCell';

/**
 * Generic, so that the caller's handler receives its own category type with all fields, not just
 * the label needed here.
 */
interface LabeledIconListProps<Category> {
  data: readonly Category[];
  onPress: (category: Category) => void;
}

/** A list of categories with icons. */
export const LabeledIconList = <Category extends { label?: string }>({
  data,
  onPress,
}: LabeledIconListProps<Category>) => (
  <View style={styles.list}>
    {data.map((category, index) => (
      <NativeTouchable
        key={index}
        onPress={() => onPress(category)}
        attributes={{ accessibilityLabel: category.label, testID: `list-item-${category.label}` }}
      >
        {!!category.label && <CategoryCell shouldShowIcon category={category} />}
      </NativeTouchable>
    ))}
  </View>
);

const styles = StyleSheet.create({ list: { backgroundColor: colors.white } });
