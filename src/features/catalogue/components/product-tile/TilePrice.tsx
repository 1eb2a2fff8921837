import { StyleSheet, Text, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useAppSelector } from '@/core/store/hooks';
import { LocalPricing } from '@/features/stores/components/LocalPricing';
import { isStoreChosen } from '@/features/stores/state/storesSlice';
import type { Product } from '../../state/productRecords';
import { CorePrice, ProductPrice } from '../ProductPrice';
import { TileDeals } from './TileDeals';

/** Prices depend on the store. Without a store, a link for choosing one shows instead. */
export function TilePrice({ item }: { item: Product }) {
  const hasStore = useAppSelector(isStoreChosen);
  if (!hasStore)
    return (
      <>
        <LocalPricing style={styles.local} />
        {!item.loadingSkuDetails && <TileDeals item={item} />}
      </>
    );
  if (item.hasNoSkuDetails) return null;
  return (
    <View style={styles.price}>
      <View style={styles.row}>
        {item.configurableSku && <Text style={styles.starting}>Starting at </Text>}
        <View style={styles.amount}>
          <ProductPrice
            price={item.price}
            bigFontSize={30}
            smallFontSize={14}
            strikethroughPrice={item.strikethroughPrice}
            strikethroughPriceStyle={styles.former}
            loading={item.loadingSkuDetails}
          />
        </View>
        {!item.loadingSkuDetails && <TileDeals item={item} />}
      </View>
      <CorePrice price={item.corePrice} style={styles.core} />
    </View>
  );
}

const styles = StyleSheet.create({
  local: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    marginBottom: 4,
    borderRadius: 4,
    backgroundColor: colors.nativeIosGray,
  },
  // Reserves the height of the deposit, which loads with the price.
  price: { minHeight: 46, marginBottom: -4 },
  // With large letters, the deals move below the price.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 4 },
  starting: { color: colors.black, fontFamily: 'KestrovaCondensedHeavy', fontSize: 18, lineHeight: 22 },
  amount: { flexGrow: 1, minWidth: 80 },
  former: { marginTop: 0 },
  core: { marginBottom: 0 },
});
