import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { PopularCategories, type PopularEntry } from './PopularCategories';

export interface CategoriesListHeaderProps {
  popularCategories?: PopularEntry[];
  /** The label of the category whose level this is; the first level has none. */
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

const styles = StyleSheet.create({ title: { paddingTop: 16, paddingBottom: 12, paddingHorizontal: 16 } });
