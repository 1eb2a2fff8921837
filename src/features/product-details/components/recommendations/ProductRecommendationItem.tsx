/*
 * Renders a recommended product as a tile with picture, price, rating and name, and opens its page
 * on a press. The recommendation supplies the identity of the product and a token for click
 * tracking, while the prices come from separate SKU details. A press reports the click to two
 * services and then navigates, passing on how the product was found.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import { trackMonetateEvent } from '@/analytics/personalisation/trackMonetateEvent';
import { getCurrentScreen } from '@/analytics/reporting/screenState';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { Text } from '@/design-system';
import { ProductRating } from '@/features/reviews/components/ProductRating';
import type { ProductRoutes } from '@/navigation/routes';
import { toWebSitePath } from '@/navigation/links/webSite';
import type { RecommendationEntry } from '../../state/useProductRecommendations';
import { tile } from './tile';

interface ProductRecommendationItemProps extends RecommendationEntry {
  /**
   * Picks a fixed picture of 100 by 100. Otherwise the picture fills the width of the tile, up to
   * a height of 140.
   */
  small: boolean;
  itemContainerStyle?: StyleProp<ViewStyle>;
  /** The title of the carousel. */
  productRecommendationType?: string;
}

/** A recommended product. Renders nothing if the service has sent no recommendation for the SKU. */
export function ProductRecommendationItem({
  monetateItem: product,
  skuDetails: { currentPrice, strikethroughPrice },
  small,
  itemContainerStyle,
  productRecommendationType = '',
}: ProductRecommendationItemProps) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  // Has to come after the hook above, which must run on each render, and before the fields are
  // read below.
  if (!product) return null;
  const { sku, name, image, seourl, recToken } = product;

  // Both reports are started before the navigation.
  const open = () => {
    trackEvent('PDP-Monetate_banner_click', {
      clickedProductId: sku,
      customLinkName: 'PDP-Monetate Banner Click',
      productLinkName: name,
    });
    // Not awaited, so a slow request doesn't hold up the next page. The token tells the service
    // which recommendation was clicked.
    void trackMonetateEvent({ recordClick: recToken });
    // Pushing adds another product page even when the current one is a product page, so going back
    // returns to this product. The name and picture are passed along from the recommendation. The
    // screen's type is read before the push, so it belongs to the page on which the press
    // happened. Without a type the link name starts with "-recommendations".
    navigation.push('ProductDetails', {
      seoUrl: toWebSitePath(seourl),
      skuNumber: sku,
      title: name,
      imageUrl: image,
      productFindingMethod: ProductFindingMethod.productRecommendation,
      customLinkName: `${getCurrentScreen()?.pageType ?? ''}-recommendations:Add_to_Cart:`,
      productRecommendationTypeList: [productRecommendationType],
    });
  };

  // The old price appears only when there is one. Its accessibility label adds "discounted from",
  // since a screen reader doesn't convey the line through it.
  return (
    <View testID="product-recommendation-item" style={[tile, itemContainerStyle]}>
      <Pressable
        role="button"
        accessibilityHint="Double tap to navigate to this products detail page"
        testID="product-recommendation-pdp-nav"
        onPress={open}
        style={({ pressed }) => [styles.touchable, pressed && styles.pressed]}
      >
        <KVImage source={{ uri: image }} resizeMode="contain" style={small ? styles.small : styles.picture} />
        <View style={styles.prices}>
          <Title size={4}>{formatPrice(currentPrice)}</Title>
          {!!strikethroughPrice && (
            <Text
              size="075"
              color="500"
              decoration="line-through"
              attributes={{
                testID: 'strikethrough-price',
                accessibilityLabel: `discounted from: ${formatPrice(strikethroughPrice)}`,
              }}
            >
              {formatPrice(strikethroughPrice)}
            </Text>
          )}
        </View>
        <ProductRating skuNumber={sku} />
        <Body size={3} numberOfLines={3}>
          {name}
        </Body>
      </Pressable>
    </View>
  );
}

/**
 * The small picture has a fixed size, while the other derives its height from its width through
 * the aspect ratio. Prices wrap onto a second line in a narrow tile.
 */
const styles = StyleSheet.create({
  touchable: { gap: 4 },
  pressed: { opacity: 0.5 },
  picture: { alignSelf: 'center', width: '100%', maxHeight: 140, aspectRatio: 1 },
  small: { alignSelf: 'center', width: 100, height: 100 },
  prices: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
});
