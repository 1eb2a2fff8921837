import { StyleSheet, View } from 'react-native';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Prop65Warning } from '@/features/product-details/components/about/Prop65Warning';
import { getProp65Info } from '@/features/product-details/state/prop65';
import type { SthGroup } from '../../state/checkoutRecords';
import { getArrivalText, getShippingTitle } from '../../state/deliveryTexts';
import { ProductThumbnailList } from './ProductThumbnailList';
import { TextLink } from './TextLink';

interface ShippingBlockProps extends Pick<SthGroup, 'items' | 'shippingOptions' | 'shippingPrice'> {
  /** The shipping address is in California. */
  showProp65: boolean;
  /** Only the first shipment has the link, which is for all of them. */
  shippingGroupIndex: number;
  onChangePress: () => void;
  disabled?: boolean;
}

/** A shipment with its method, its arrival date and its items. */
export function ShippingBlock({
  items,
  shippingOptions,
  shippingPrice,
  showProp65,
  shippingGroupIndex,
  onChangePress,
  disabled = false,
}: ShippingBlockProps) {
  const { hasProp65, isSpecialMessage } = getProp65Info(items, showProp65);
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <View style={styles.texts}>
          <Title size={5} role="heading">
            {getShippingTitle({ shippingOptions, shippingPrice })}
          </Title>
          <Caption bold>{getArrivalText(shippingOptions)}</Caption>
        </View>
        {shippingGroupIndex === 0 && !disabled && (
          <TextLink title="Change" accessibilityLabel="Change Delivery Method" onPress={onChangePress} />
        )}
      </View>
      <ProductThumbnailList items={items} />
      {hasProp65 && <Prop65Warning specialMessage={isSpecialMessage} />}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 16 },
  texts: { flex: 1 },
});
