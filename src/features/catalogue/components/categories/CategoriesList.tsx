import { memo, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import type { ShopCategory } from '../../state/shopCategoriesSlice';
import { CategoryCell } from './CategoryCell';
import { PopularCategories, type PopularEntry } from './PopularCategories';

interface CategoriesListHeaderProps {
  popularCategories?: PopularEntry[];
  /** The label of the category whose level is shown. Undefined for the first level. */
  selectedCategory?: string;
  imageHero: ReactNode;
}

export const CategoriesListHeader = ({
  popularCategories = [],
  selectedCategory,
  imageHero,
}: CategoriesListHeaderProps) => (
  <>
    {imageHero}
    {popularCategories.length > 0 && (
      <PopularCategories categories={popularCategories} label={selectedCategory} />
    )}
    <View
      accessible
      aria-label="Shop by Category"
      role="heading"
      testID="shop-list-header"
      style={styles.title}
    >
      <Subtitle size={2} semiBold>
        {selectedCategory ?? 'Shop by Category'}
      </Subtitle>
    </View>
  </>
);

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

interface CategoriesListProps extends CategoriesListHeaderProps {
  categories?: ShopCategory[];
  shouldShowIcon?: boolean;
  onPressCategory: (category: ShopCategory) => void;
}

export const CategoriesList = ({
  categories = [],
  shouldShowIcon,
  onPressCategory,
  ...header
}: CategoriesListProps) => (
  <FlatList
    data={categories}
    keyExtractor={({ id, seoUrl }) => `${id}-${seoUrl}`}
    ListHeaderComponent={<CategoriesListHeader {...header} />}
    renderItem={({ item }) => (
      <CategoriesListItem category={item} shouldShowIcon={shouldShowIcon} onPressCategory={onPressCategory} />
    )}
    ListFooterComponent={<FeedbackButton type="link" style={styles.footer} />}
  />
);

const styles = StyleSheet.create({
  title: { paddingTop: 16, paddingBottom: 12, paddingHorizontal: 16 },
  footer: { paddingVertical: 12 },
});
