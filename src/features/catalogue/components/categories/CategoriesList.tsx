import { FlatList, StyleSheet } from 'react-native';
import { FeedbackButton } from '@/analytics/feedback/FeedbackButton';
import type { ShopCategory } from '../../state/shopCategoriesSlice';
import { CategoriesListHeader, type CategoriesListHeaderProps } from './CategoriesListHeader';
import { CategoriesListItem } from './CategoriesListItem';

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

const styles = StyleSheet.create({ footer: { paddingVertical: 12 } });
