import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Title } from '@/components/kv-mobile-components/typography';
import { useProductRecommendations } from '../../state/useProductRecommendations';
import { ProductRecommendationItem } from './ProductRecommendationItem';
import { ProductRecommendationSkeletonLoader } from './ProductRecommendationSkeletonLoader';

interface ProductRecommendationsProps {
  /** The SKU of the page, if it has one. */
  sku?: string;
  /** The name of the page in the personalisation service. */
  page: string;
  featureEnabled: boolean;
  small?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  listContainerStyle?: StyleProp<ViewStyle>;
  listContentContainerStyle?: StyleProp<ViewStyle>;
  itemContainerStyle?: StyleProp<ViewStyle>;
}

/** Recommended products. Renders nothing when there are none or the request fails. */
export function ProductRecommendations({
  sku,
  page,
  featureEnabled,
  small = false,
  containerStyle,
  innerContainerStyle,
  titleStyle,
  listContainerStyle,
  listContentContainerStyle,
  itemContainerStyle,
}: ProductRecommendationsProps) {
  const { data, isLoading, error } = useProductRecommendations(page, sku);
  const { title, itemData = [] } = data ?? {};
  if (!featureEnabled || error || (!isLoading && itemData.length === 0)) return null;

  return (
    <View testID="product-recommendations" style={containerStyle}>
      <View style={[styles.inner, innerContainerStyle]}>
        <Title
          size={3}
          role="heading"
          testID="product-recommendation-header"
          style={[styles.title, titleStyle]}
        >
          {title}
        </Title>
        <ScrollView
          horizontal
          scrollEnabled={!isLoading}
          showsHorizontalScrollIndicator={false}
          style={listContainerStyle}
          contentContainerStyle={listContentContainerStyle}
        >
          {isLoading
            ? [0, 1, 2].map((index) => <ProductRecommendationSkeletonLoader key={index} />)
            : itemData.map((entry) => (
                <ProductRecommendationItem
                  key={entry.skuDetails.skuPricingAndAvailability.skuId}
                  {...entry}
                  small={small}
                  itemContainerStyle={itemContainerStyle}
                  productRecommendationType={title}
                />
              ))}
        </ScrollView>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  inner: { paddingVertical: 16, backgroundColor: colors.white },
  title: { paddingHorizontal: 16, minHeight: 28 },
});
