/*
 * Shows a card with a grid of product categories and a link to the whole shop. The window's width
 * and font scale determine the number of columns, which sets the width of each tile as a
 * percentage. A press on a tile goes up to the card with its category, which first reports the
 * click and then opens the shelf. The list can be passed in and is otherwise the built-in one.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { ProductFindingMethod, ProductFindingMethodLocation } from '@/analytics/payloads/productFinding';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { KVDivider } from '@/components/kv-mobile-components/cards/KVDivider';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import type { ProductRoutes, RootRoutes } from '@/navigation/routes';
import { createVariants } from '@/design-system/theme/variants';
import { CardLink } from './CardLink';
import { type FeaturedCategory, featuredCategories } from './featuredCategoryList';

/** The margin on each side of the card. */
const MARGIN = 16;

/**
 * With 3 columns, a tile is 33.3% wide, so a full row takes 99.9% of the grid.
 */
const getTile = createVariants<ViewStyle, { columns: number }>(({ columns }) => ({
  // Slightly less than the exact share: phones round up, which would push the last tile to the next row.
  width: `${99.9 / columns}%`,
}));

/** Uses as many columns as fit, or fewer if that fills all rows. */
function getColumns(count: number, width: number, fontScale: number): number {
  // At normal font size, a tile needs 108 points. The scaled part takes over above a font scale of
  // 1.35: at 1.5, a tile needs 120 points.
  const tile = Math.max(108, 80 * fontScale); // a long word must fit
  // At least two columns are used, even if large text makes a tile wider than half the card.
  const maxColumns = Math.max(Math.floor(width / tile), 2);
  // Looks for the largest number of columns that leaves no gap in the last row. With 8 categories
  // and room for 7 columns, it tries 7, 6 and 5 and returns 4. It stops at half the maximum, since
  // tiles would become too wide: 7 categories with room for 3 columns try 3 and 2, then keep 3
  // with an incomplete row. An empty list returns the maximum at once.
  for (let columns = maxColumns; columns > maxColumns / 2; columns--)
    if (count % columns === 0) return columns;
  return maxColumns;
}

interface CategoryProps {
  columns: number;
  category: FeaturedCategory;
  onPress: (category: FeaturedCategory) => void;
}

const Category = ({ columns, category, onPress }: CategoryProps) => (
  <View style={[styles.tile, getTile({ columns })]}>
    <NativeTouchable
      onPress={() => onPress(category)}
      style={styles.touchable}
      attributes={{ accessibilityLabel: category.text }}
    >
      <KVImage source={category.imageURL} aria-hidden style={styles.picture} />
      <Body style={styles.label}>{category.text}</Body>
    </NativeTouchable>
  </View>
);

function sendCategoryItemActionAnalytics({ text }: FeaturedCategory) {
  // There may be no current screen yet. The empty default keeps the word "undefined" out of the
  // link name below.
  const { pageName, pageType = '', siteSection } = getCurrentScreen() ?? {};
  trackEvent('featured_categories_click', {
    customLinkName: `${pageType}: Featured Categories - ${text}`,
    pageName,
    pageType,
    siteSection,
  });
}

/** Links to some popular shelves. */
export function FeaturedCategories({
  categories = featuredCategories,
}: {
  categories?: readonly FeaturedCategory[];
}) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes & RootRoutes>>();
  const { width, fontScale } = useWindowDimensions();
  // The grid is narrower than the window by the margins on both sides: a window of 393 points
  // leaves 361, which is room for 3 columns at normal font size.
  const columns = getColumns(categories.length, width - 2 * MARGIN, fontScale);

  const handleShopAllAction = () =>
    navigation.navigate('Tab', { screen: 'ShopTab', params: { screen: 'Shop', params: { title: 'Shop' } } });

  const handleCategoryItemAction = (category: FeaturedCategory) => {
    // Reported before navigating, because the event describes the screen on which the press
    // happened.
    sendCategoryItemActionAnalytics(category);
    // The shelf is found by the path alone, so everything from the first `?` or `#` is cut off:
    // `/oil?sort=price#top` becomes `/oil`.
    navigation.navigate('Shelf', {
      seoUrl: category.CTALink.replace(/[?#].*/s, ''),
      productFindingMethod: ProductFindingMethod.FeaturedCategories,
      productFindingMethodLocation: ProductFindingMethodLocation.HomeFeaturedCategories,
    });
  };

  // The keys of the tiles contain the index too, so two categories may have the same link.
  return (
    <KVPressableCard style={styles.card}>
      <View style={styles.header}>
        <View style={styles.title}>
          <Title role="heading">Featured Categories</Title>
          <KVDivider />
        </View>
        <CardLink
          title="Shop All"
          onPress={handleShopAllAction}
          testID="button-shop-all"
          accessibilityLabel="Shop All Featured Categories"
        />
      </View>
      <View style={styles.grid}>
        {categories.map((category, index) => (
          <Category
            key={`${category.CTALink} ${index}`}
            columns={columns}
            category={category}
            onPress={handleCategoryItemAction}
          />
        ))}
      </View>
    </KVPressableCard>
  );
}

/**
 * The padding of a tile lies inside its percentage width, so it makes the space between tiles
 * without breaking the row. An incomplete last row is centred.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 8, borderRadius: 8 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 16,
    paddingHorizontal: 16,
  },
  title: { gap: 4 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  tile: { padding: 4 },
  touchable: { alignItems: 'center', gap: 4, minHeight: 80, paddingVertical: 8 },
  picture: { width: 44, height: 44 },
  label: { textAlign: 'center' },
});
