/*
 * Shows the price of a product with its core charge and deals, or a message with a retry when the
 * prices couldn't be loaded.
 */
import { StyleSheet, View } from 'react-native';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { ProductPrice } from '@/features/catalogue/components/ProductPrice';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { TileDeals } from '@/features/catalogue/components/product-tile/TileDeals';
import type { ProductDetails } from '../../state/productDetailsRecords';
import { PriceIngredients } from './PriceIngredients';

interface PriceBlockProps {
  product: ProductDetails;
  /**
   * A failure replaces the whole block, deals included. While loading, the block stays in place
   * and only the price itself is told to show that state.
   */
  prices: 'loading' | 'loaded' | 'failed';
  onRetry: () => void;
}

/**
 * The failure is checked first, so no price from the product record is shown after a failed
 * request. A configurable product is labelled "Starting at" instead of "Price". The core charge
 * hides itself when there is none.
 */
export function PriceBlock({ product, prices, onRetry }: PriceBlockProps) {
  if (prices === 'failed')
    return (
      <ListFailure
        text="We couldn't load price and availability."
        onRetry={onRetry}
        isInset
        style={styles.failure}
      />
    );
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <Subtitle size={2}>{product.configurableSku ? 'Starting at' : 'Price'}</Subtitle>
        <ProductPrice
          price={product.price}
          strikethroughPrice={product.strikethroughPrice}
          smallFontSize={16}
          bigFontSize={28}
          loading={prices === 'loading'}
        />
      </View>
      <PriceIngredients regularPrice={product.price} corePrice={product.corePrice} />
      <TileDeals item={product} testID="PDP_TEST_DEAL_ID" />
    </View>
  );
}

/**
 * The failure message gets no vertical padding of its own here.
 */
const styles = StyleSheet.create({
  block: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', columnGap: 16 },
  failure: { paddingVertical: 0 },
});
