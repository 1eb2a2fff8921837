import { StyleSheet, useWindowDimensions } from 'react-native';
import { SCREENS } from '@/analytics/screens/screens';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { ProductRecommendations } from '@/features/product-details/components/recommendations/ProductRecommendations';
import { PRODUCT_REC_WIDTH } from '@/features/product-details/components/recommendations/tile';

const MARGIN = 16;

/** The last tile is cut in half at the edge, to show that the list scrolls. */
function getTileWidth(width: number, minColumns: number): number {
  const columns = Math.max(Math.ceil(width / (PRODUCT_REC_WIDTH + MARGIN)), minColumns);
  return width / (columns - 0.5) - MARGIN;
}

export function CSProductRecommendations() {
  const { width } = useWindowDimensions();
  const minColumns = useIsStacked() ? 2 : 3; // a price in large letters must fit
  return (
    <ProductRecommendations
      featureEnabled
      page={SCREENS.HomeScreen.name}
      containerStyle={styles.block}
      innerContainerStyle={styles.inner}
      titleStyle={styles.title}
      listContentContainerStyle={styles.list}
      itemContainerStyle={[styles.tile, { width: getTileWidth(width - 2 * MARGIN, minColumns) }]}
    />
  );
}

const styles = StyleSheet.create({
  block: {
    marginTop: 8,
    marginHorizontal: MARGIN,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)',
  },
  inner: { borderRadius: 8 },
  title: { minHeight: 24, fontSize: 16, lineHeight: 24 },
  list: { paddingHorizontal: MARGIN / 2 },
  tile: { marginHorizontal: MARGIN / 2 },
});
