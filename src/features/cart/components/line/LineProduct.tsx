import { Pressable, StyleSheet, View } from 'react-native';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import type { CartItem } from '@/features/cart/state/cartRecords';
import { getImageUrl } from '@/features/catalogue/api/getImageUrl';
import { CorePrice } from '@/features/catalogue/components/prices/CorePrice';
import { ProductPrice } from '@/features/catalogue/components/prices/ProductPrice';

/** What the line is: picture, name and price. Leads to the part's page. */
export const LineProduct = ({ item, onPress }: { item: CartItem; onPress: () => void }) => (
  <Pressable
    role="link"
    aria-label={item.name}
    accessibilityHint="double tap to navigate to product detail page"
    onPress={onPress}
    style={styles.row}
  >
    <View aria-hidden>
      <KVImage source={{ uri: getImageUrl(item.imageUrl) }} resizeMode="contain" style={styles.image} />
    </View>
    <View style={styles.texts}>
      <Body bold numberOfLines={2}>
        {item.name}
      </Body>
      <Caption aria-label={`part-${item.partNumber}`} accessibilityHint="part-number">
        {`Part # ${item.partNumber}`}
      </Caption>
      <ProductPrice
        price={item.price}
        strikethroughPrice={item.strikethroughPrice && Number(item.strikethroughPrice).toFixed(2)}
        bigFontSize={24}
        smallFontSize={12}
        strikethroughPriceSize={12}
        displayZeroPrice
      />
      <CorePrice price={String(item.priceCore)} style={styles.core} />
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  image: { width: 80, height: 80 },
  texts: { flex: 1, gap: 4 },
  core: { marginBottom: 0 },
});
