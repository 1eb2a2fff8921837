import { StyleSheet } from 'react-native';
import { Caption } from '@/components/kv-mobile-components/typography';
import { CorePrice, ProductPrice } from '@/features/catalogue/components/ProductPrice';
import type { CartItem } from '../../state/cartRecords';
import { LineHead } from './LineHead';

interface LineProductProps {
  item: CartItem;
  nameId: string;
  onPress: () => void;
}

/** What the line is, and what all of it costs. */
export const LineProduct = ({ item, nameId, onPress }: LineProductProps) => (
  <LineHead nameId={nameId} name={item.name} imageUrl={item.imageUrl} onPress={onPress}>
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
  </LineHead>
);

const styles = StyleSheet.create({ core: { marginBottom: 0 } });
