/*
 * Combines the product handed over by the caller with its line in the cart store. The quantity
 * comes from the line, and so does the price when it differs from the product's own. Until the
 * store has such a line, the product's price stands and the quantity reads 0.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import type { CartProduct } from '../../api/addProductToCart';
import { getCartLine } from '../../state/cartSlice';

/** The part that was just added, with its total quantity in the cart. */
export function AddedProduct({ product }: { product: CartProduct }) {
  const { name, imageUrl = '', price, strikethroughPrice, corePrice, skuNumber } = product;
  const line = useAppSelector((state) => getCartLine(state, skuNumber));
  const quantity = line?.count ?? 0;
  // A sale may have ended since the page was opened. The price of the cart is the valid one.
  const cartPrice = line && (Number(line.totalPrice) / line.count).toFixed(2);
  // A line total of 59.98 for 2 pieces gives "29.99". Both prices are compared as numbers, so
  // "30.00" and "30" count as equal. When they differ, the strikethrough price is dropped too,
  // because it belongs to the old price.
  const hasChanged = !!cartPrice && Number(cartPrice) !== Number(price);
  // A missing core price becomes NaN, and NaN > 0 is false, so the core row is left out just as it
  // is for zero.
  const core = Number(corePrice);

  return (
    <View style={styles.box}>
      <Text weight="bold">{name}</Text>
      <View style={styles.row}>
        <KVImage source={{ uri: getImageUrl(imageUrl) }} style={styles.image} resizeMode="contain" />
        <View style={styles.price}>
          <Text>{`Qty: ${quantity}`}</Text>
          <ProductPrice
            direction="column-reverse"
            price={hasChanged ? cartPrice : price}
            strikethroughPrice={hasChanged ? undefined : strikethroughPrice}
            bigFontSize={24}
            smallFontSize={12}
            strikethroughPriceSize={12}
          />
          {core > 0 && <Text size="075">{`+ $${core} Core`}</Text>}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 8, padding: 16, borderWidth: 1, borderRadius: 8, borderColor: colors.gray8 },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  image: { width: 75, height: 75 },
  price: { alignItems: 'flex-end', gap: 4 },
});
