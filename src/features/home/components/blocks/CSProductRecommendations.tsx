import { StyleSheet, useWindowDimensions } from 'react-native';
import { SCREENS } from '@/analytics/screens/screens';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { ProductRecommendations } from '@/features/product-details/components/recommendations/ProductRecommendations';
import { PRODUCT_REC_WIDTH } from '@/features/product-details/components/recommendations/tile';

const SIDES = 16;

/** The last tile is cut in half at the edge: that says there are more. */
function getTileWidth(width: number, fewest: number): number {
  const places = Math.max(Math.ceil(width / (PRODUCT_REC_WIDTH + SIDES)), fewest);
  return width / (places - 0.5) - SIDES;
}

export function CSProductRecommendations() {
  const { width } = useWindowDimensions();
  const fewest = useIsStacked() ? 2 : 3; // a price in large letters has to fit
  return (
    <ProductRecommendations
      featureEnabled
      page={SCREENS.HomeScreen.name}
      containerStyle={styles.block}
      innerContainerStyle={styles.inner}
      titleStyle={styles.title}
      listContentContainerStyle={styles.list}
      itemContainerStyle={[styles.tile, { width: getTileWidth(width - 2 * SIDES, fewest) }]}
    />
  );
}

const styles = StyleSheet.create({
  block: {
    marginTop: 8,
    marginHorizontal: SIDES,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)',
  },
  inner: { borderRadius: 8 },
  title: { minHeight: 24, fontSize: 16, lineHeight: 24 },
  list: { paddingHorizontal: SIDES / 2 },
  tile: { marginHorizontal: SIDES / 2 },
});
