/*
 * Shows the product that the deals include, with its picture, part number, location, quantity and
 * price. The product comes from the caller, while the quantity is read from the cart in the store,
 * so the card follows changes to the cart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { PictureRow } from '@/components/kv-mobile-components/elements/PictureRow';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Body } from '@/components/kv-mobile-components/typography';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { useAppSelector } from '@/core/store/hooks';
import { getCartLine } from '@/features/cart/state/cartSlice';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import { LabeledText } from '../../components/LabeledText';
import type { LeadingItem } from '../../state/dealRoutes';

/** The part whose deals are shown. */
export function LeadingItemCard({ item }: { item: LeadingItem }) {
  // A product with a cart line of 3 shows "Qty: 3", and one without a line shows "Qty: 1". `??`
  // replaces only a missing count, so a count of 0 would stay 0.
  const quantity = useAppSelector((state) => getCartLine(state, item.skuNumber)?.count ?? 1);
  // When stacked, the three layout styles below become `false`, which React Native ignores, and
  // the price moves under the texts.
  const isStacked = useIsStacked();
  return (
    <View style={styles.card}>
      <Body bold>This item is included in deals below</Body>
      <PictureRow
        picture={
          <KVImage source={{ uri: item.imageUrl }} resizeMode="contain" aria-hidden style={styles.image} />
        }
        style={styles.part}
      >
        <View style={!isStacked && styles.row}>
          <View style={!isStacked && styles.text}>
            <Body>{item.name}</Body>
            <LabeledText label="Part"> #{item.partNumber}</LabeledText>
            {!!item.location && <LabeledText label="Location"> {item.location}</LabeledText>}
          </View>
          <View style={!isStacked && styles.price}>
            <Text style={styles.quantity}>Qty: {quantity}</Text>
            <ProductPrice price={item.price} bigFontSize={30} smallFontSize={14} />
          </View>
        </View>
      </PictureRow>
    </View>
  );
}

/**
 * In a row, `text` takes the width that the price leaves, so long names wrap instead of pushing
 * the price out.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderWidth: 1, borderColor: colors.gray8, borderRadius: 8 },
  part: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  image: { width: 50, height: 50 },
  text: { flex: 1 },
  price: { alignItems: 'flex-end' },
  quantity: { color: colors.black, fontSize: 12, lineHeight: 18 },
});
