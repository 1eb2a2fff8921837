/*
 * Shows one checkout item as a row, with the picture and quantity on the left and the name and
 * price on the right. A Prop 65 warning follows under the row when the item calls for one. The
 * component keeps no state: what it shows follows from the item and the showProp65 flag.
 */
import { StyleSheet, View } from 'react-native';
import { Caption } from '@/components/kv-mobile-components/typography';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { getImageUrl } from '@/features/catalogue/api/productUrls';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import { Prop65Warning } from '@/features/product-details/components/about/Prop65Warning';
import type { CheckoutItem } from '../../state/checkoutRecords';
import { getProp65Info } from '@/features/product-details/state/prop65';

interface ProductExpandedViewProps {
  item: CheckoutItem;
  /**
   * Passed on to getProp65Info and not tested here, so the warning depends on the hasProp65 that
   * comes back.
   */
  showProp65: boolean;
  testID?: string;
}

export function ProductExpandedView({ item, showProp65, testID }: ProductExpandedViewProps) {
  // The helper takes a list, so the item is wrapped in one. The result then speaks for this item
  // alone and not for the rest of the order.
  const { hasProp65, isSpecialMessage } = getProp65Info([item], showProp65);
  return (
    <View testID={testID} style={styles.item}>
      <View style={styles.row}>
        <View>
          <View aria-hidden>
            <KVImage
              source={{ uri: getImageUrl(item.imageUrl) }}
              resizeMode="contain"
              style={styles.picture}
            />
          </View>
          <Caption aria-label={`Quantity: ${item.quantity}`} style={styles.quantity}>
            {`Qty: ${item.quantity}`}
          </Caption>
        </View>
        <View style={styles.texts}>
          <Caption>{item.productName}</Caption>
          <ProductPrice price={String(item.price)} bigFontSize={20} smallFontSize={10} />
        </View>
      </View>
      {hasProp65 && <Prop65Warning specialMessage={isSpecialMessage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 8 },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 50, height: 50 },
  quantity: { fontSize: 10, textAlign: 'center' },
  texts: { flex: 1 },
});
