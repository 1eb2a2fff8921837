import { memo } from 'react';
import { View } from 'react-native';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import type { ShopCategory } from '../../state/shopCategoriesSlice';
import { CategoryCell } from './CategoryCell';

interface CategoriesListItemProps {
  category: ShopCategory;
  shouldShowIcon?: boolean;
  onPressCategory: (category: ShopCategory) => void;
}

export const CategoriesListItem = memo(function CategoriesListItem({
  category,
  shouldShowIcon,
  onPressCategory,
}: CategoriesListItemProps) {
  return (
    <NativeTouchable
      onPress={() => onPressCategory(category)}
      attributes={{
        testID: `shop-cell-touchable-${category.id}`,
        accessibilityLabel: `${category.label} category`,
      }}
    >
      <View testID={category.label}>
        <CategoryCell category={category} shouldShowIcon={shouldShowIcon} />
      </View>
    </NativeTouchable>
  );
});
