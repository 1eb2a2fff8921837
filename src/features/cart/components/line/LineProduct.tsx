/*
 * Shows one cart item inside `LineHeader`: its part number if it has one, its price beside the
 * struck-through one, and its core price.
 */
import { StyleSheet } from 'react-native';
import { Caption } from '@/components/kv-mobile-components/typography';
import { CorePrice, ProductPrice } from '@/features/catalogue/components/ProductPrice';
import type { CartItem } from '../../state/cartRecords';
import { LineHeader } from './LineHeader';

interface LineProductProps {
  /**
   * An empty `partNumber` must become `false` through `!!`, because React Native doesn't accept a
   * bare string outside a text component.
   */
  item: CartItem;
  nameId: string;
  onPress: () => void;
}

/** The part, and the price of the whole line. */
export const LineProduct = ({ item, nameId, onPress }: LineProductProps) => (
  <LineHeader nameId={nameId} name={item.name} imageUrl={item.imageUrl} onPress={onPress}>
    {!!item.partNumber && <Caption>{`Part # ${item.partNumber}`}</Caption>}
    <ProductPrice
      price={item.price}
      strikethroughPrice={item.strikethroughPrice}
      bigFontSize={24}
      smallFontSize={12}
      strikethroughPriceSize={12}
      displayZeroPrice
    />
    <CorePrice price={String(item.priceCore)} style={styles.core} />
  </LineHeader>
);

const styles = StyleSheet.create({ core: { marginBottom: 0 } });
