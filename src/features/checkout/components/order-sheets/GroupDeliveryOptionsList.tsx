import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Caption } from '@/components/kv-mobile-components/typography';
import { RadioButtonItem } from '../address-verification/RadioButtonItem';
import { ProductThumbnailList } from '../order-blocks/ProductThumbnailList';
import type { CheckoutItem, ShippingMethodOption } from '../../state/checkoutRecords';
import { formatEstimatedDeliveryDate, getMethodLabel } from '../../state/deliveryTexts';
import { getProp65Info } from '@/features/product-details/state/prop65';
import { Prop65Warning } from '@/features/product-details/components/about/Prop65Warning';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { ProductExpandedView } from './ProductExpandedView';

interface GroupDeliveryOptionsListProps {
  items: readonly CheckoutItem[];
  methods: readonly ShippingMethodOption[];
  selectedDeliveryOption: string;
  onSelect: (methodId: string) => void;
  showProp65: boolean;
}

/** A shipment with its available shipping methods. */
export function GroupDeliveryOptionsList({
  items,
  methods,
  selectedDeliveryOption,
  onSelect,
  showProp65,
}: GroupDeliveryOptionsListProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  const { hasProp65, isSpecialMessage } = getProp65Info(items, showProp65);
  const count = items.reduce((total, { quantity }) => total + quantity, 0);
  return (
    <View testID="group-delivery-options-list" style={styles.group}>
      <View style={styles.header}>
        <View style={[styles.items, isExpanded && styles.expanded]}>
          {isExpanded ? (
            items.map((item) => (
              <ProductExpandedView key={item.skuNumber} item={item} showProp65={showProp65} />
            ))
          ) : (
            <>
              <ProductThumbnailList items={items} />
              <Caption style={styles.count}>{`${count} item(s)`}</Caption>
              {hasProp65 && <Prop65Warning specialMessage={isSpecialMessage} />}
            </>
          )}
        </View>
        <TouchableOpacity
          testID="caret-button"
          accessibilityRole="button"
          aria-label="more item detail"
          aria-expanded={isExpanded}
          onPress={ignoreDoubleTap(() => setIsExpanded(!isExpanded))}
          style={styles.caret}
        >
          <SharedIcon
            icon={isExpanded ? KVIconList.caretUp : KVIconList.caretDownIos}
            size={28}
            color={colors.black}
          />
        </TouchableOpacity>
      </View>
      <View style={styles.line} />
      <View role="radiogroup">
        {methods.map((method) => (
          <View key={method.id} testID={`change-shipping-method-${method.id}`}>
            <RadioButtonItem
              compact
              title={getMethodLabel(method)}
              subtitles={[formatEstimatedDeliveryDate(method.estimatedDeliveryDate)]}
              isSelected={method.id === selectedDeliveryOption}
              onPress={() => onSelect(method.id)}
              styleProp={{ titleStyle: styles.method }}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 12, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.gray2 },
  header: { flexDirection: 'row', gap: 8 },
  items: { flex: 1, gap: 4 },
  expanded: { gap: 24 },
  count: { fontSize: 10 },
  caret: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  line: { height: 1, backgroundColor: colors.gray1 },
  method: { fontSize: 14 },
});
