import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import type { AddMonetateEvent } from '@/analytics/personalisation/useTrackMonetateEvent';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { useAppSelector } from '@/core/store/hooks';
import { getAddress } from '@/features/stores/state/storesSlice';
import type { ProductRoutes } from '@/navigation/routes';
import { getImageUrl } from '../../api/getImageUrl';
import type { Product } from '../../state/productRecords';
import { ProductSubheader } from '../product-subheader/ProductSubheader';
import { TileBadge } from './TileBadge';
import { TilePrice } from './TilePrice';

interface ShelfProductItemProps {
  item: Product;
  addMonetateEvent: AddMonetateEvent;
}

/** Up to this width of the window, tiles have smaller margins. */
const NARROW = 375;

/**
 * One product of a list. The list uses its rows again for other products, so whatever keeps a state here must know which
 * product it is for.
 */
export const ShelfProductItem = memo(function ShelfProductItem({ item }: ShelfProductItemProps) {
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  const { width } = useWindowDimensions();
  const hasStore = useAppSelector((state) => !!getAddress(state));

  const goToProductDetails = () =>
    navigation.navigate('ProductDetails', {
      seoUrl: item.seoUrl,
      skuNumber: item.skuNumber,
      title: item.name,
      imageUrl: item.imageUrl,
    });

  return (
    <View style={styles.tile}>
      <TileBadge item={item} />
      <View style={[styles.content, width <= NARROW && styles.narrow]}>
        <Pressable
          role="button"
          aria-label={item.name}
          onPress={goToProductDetails}
          style={({ pressed }) => [styles.picture, pressed && styles.pressed]}
        >
          <KVImage
            // Another product's picture shall not stay until the new one has come.
            key={item.imageUrl}
            source={{ uri: getImageUrl(item.imageUrl) }}
            style={styles.image}
          />
        </Pressable>
        <View style={styles.details}>
          <Pressable role="link" aria-label={item.name} onPress={goToProductDetails}>
            <Text testID={item.name} style={styles.name}>
              {item.name}
            </Text>
          </Pressable>
          <ProductSubheader
            goToProductDetails={goToProductDetails}
            rating={item.overallRating}
            numberOfReviews={item.totalReviewCount}
            name={item.name}
            warranty={item.warranty}
            skuNumber={item.skuNumber}
            productNumber={item.partNumber}
            loading={item.loadingSkuDetails}
            style={styles.subheader}
          />
          {hasStore && <TilePrice item={item} />}
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  tile: { paddingTop: 16, borderBottomWidth: 8, borderBottomColor: colors.gray2 },
  content: { flexDirection: 'row', columnGap: 12, padding: 16, paddingTop: 8 },
  narrow: { paddingHorizontal: 12 },
  picture: { flexGrow: 1, flexShrink: 1, flexBasis: 100, minWidth: 70, maxWidth: 100 },
  pressed: { opacity: 0.5 },
  image: { width: '100%', aspectRatio: 1 },
  details: { flexGrow: 1, flexShrink: 1, flexBasis: 208, minWidth: 208 },
  name: { color: colors.black, fontSize: 14, fontWeight: '600', letterSpacing: 0.1, lineHeight: 21 },
  subheader: { marginTop: 4, marginBottom: 14 },
});
