/*
 * Chooses between three ways to show a price by comparing discountPrice with productTotalPrice.
 * Zero stands for no discount and leaves the regular price alone, an equal amount means that the
 * part is free, and any other positive amount appears below the crossed-out regular price.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { formatPrice } from '@/core/formatters';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import { roleForLabel } from '@/platform/screen-reader';
import type { DealSku } from '../state/dealRecords';

/** The price of a part in a deal, with the regular price crossed out. */
export function ItemPrice({ sku, quantity }: { sku: DealSku; quantity: number }) {
  const { discountPrice, productTotalPrice } = sku;
  const fullPrice = formatPrice(productTotalPrice);
  // For a regular price of 22.5, a discount price of 0 shows 22.5, one of 18.39 shows 18.39 under
  // the crossed-out 22.5, and one of 22.5 shows FREE. The test `> 0` yields a boolean, as a bare 0
  // would be rendered as text outside a Text. "Each" appears from a quantity of 2.
  return (
    <View style={styles.prices}>
      <Text style={styles.quantity}>Qty: {quantity}</Text>
      {discountPrice > 0 && (
        <Text role={roleForLabel} aria-label={`discounted from: ${fullPrice}`} style={styles.former}>
          {fullPrice}
        </Text>
      )}
      {discountPrice === productTotalPrice ? (
        <Text style={styles.free}>FREE</Text>
      ) : (
        <View style={styles.each}>
          <ProductPrice price={discountPrice || productTotalPrice} bigFontSize={24} smallFontSize={12} />
          {quantity > 1 && <Text style={styles.quantity}>Each</Text>}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { alignItems: 'flex-end', marginLeft: 'auto' },
  quantity: { color: colors.black, fontSize: 12, lineHeight: 18 },
  former: { color: colors.gray7, fontSize: 12, textDecorationLine: 'line-through' },
  free: { color: colors.stateGreen, fontFamily: 'KestrovaCondensedHeavy', fontSize: 24 },
  each: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
});
