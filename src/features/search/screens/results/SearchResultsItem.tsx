import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { memo } from 'react';
import { Pressable } from 'react-native';
import { CategoryCell } from '@/features/catalogue/components/categories/CategoryCell';
import type { ProductRoutes } from '@/navigation/routes';
import type { SearchCategory } from '../../state/searchRecords';

export const SearchResultsItem = memo(function SearchResultsItem({ item }: { item: SearchCategory }) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  const { label, refinementUrl, id } = item;
  const category = {
    refinementUrl,
    id,
    label,
    seoUrl: refinementUrl,
    topNavServletPath: '',
    screenType: 'shelf' as const,
  };
  return (
    <Pressable
      role="link"
      aria-label={label}
      accessibilityHint={`Navigates to ${label} product listing page`}
      onPress={() =>
        navigation.push('Shelf', {
          title: label,
          shopCategories: [category],
          seoUrl: refinementUrl,
          searchTerm: label,
        })
      }
    >
      <CategoryCell category={category} />
    </Pressable>
  );
});
