import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import type { Product } from '../../state/productRecords';
import { CorePrice } from '../prices/CorePrice';
import { ProductPrice } from '../prices/ProductPrice';

export const TilePrice = ({ item }: { item: Product }) => (
  <View style={styles.row}>
    {item.configurableSku && <Text style={styles.starting}>Starting at </Text>}
    <View style={styles.prices}>
      <ProductPrice
        price={item.price}
        bigFontSize={30}
        smallFontSize={14}
        strikethroughPrice={item.strikethroughPrice}
        strikethroughPriceStyle={styles.former}
        loading={item.loadingSkuDetails}
      />
      <CorePrice price={item.corePrice} style={styles.core} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  starting: { color: colors.black, fontFamily: 'KestrovaCondensedHeavy', fontSize: 18, lineHeight: 22 },
  prices: { flex: 1 },
  former: { marginTop: 0 },
  core: { marginBottom: 0 },
});
