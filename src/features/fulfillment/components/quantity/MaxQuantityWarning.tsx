import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { FulfillmentMethod, type SkuFulfillmentOption } from '../../state/fulfillmentRecords';
import { getDeliveryLabel, isNewSTHFulfillments } from '../../state/fulfillmentTypes';

interface MaxQuantityWarningProps {
  quantity: number;
  item: { fulfillmentOptions?: readonly SkuFulfillmentOption[] };
  selectedFulfillmentOpt?: SkuFulfillmentOption;
}

function getMessage({
  quantity,
  item,
  selectedFulfillmentOpt: selected,
}: MaxQuantityWarningProps): ReactNode {
  const { availableQty = 0, fulfillmentTypeId } = selected ?? {};
  if (availableQty <= 0) return null;
  if (quantity >= availableQty)
    return (
      <>
        {'Max quantity reached for '}
        <Body style={styles.bold}>{getDeliveryLabel(fulfillmentTypeId)}.</Body>
      </>
    );
  const hasNextDay = item.fulfillmentOptions?.some(
    (one) => one.fulfillmentTypeId === FulfillmentMethod.NEXTDAY,
  );
  if (!hasNextDay || !isNewSTHFulfillments({ fulfillmentType: fulfillmentTypeId })) return null;
  return (
    <>
      {'Max quantity exceeded for '}
      <Body style={styles.bold}>Next Day Delivery.</Body>
      {'\nReduce quantity to get your items tomorrow.'}
    </>
  );
}

/** Says why no more of a part can be had, or that it can't be had at all. */
export function MaxQuantityWarning(props: MaxQuantityWarningProps) {
  if (!props.selectedFulfillmentOpt)
    return (
      <View style={[styles.box, styles.error]}>
        <SharedIcon icon={KVIconList.mfAlert} size={17} color={colors.red4} />
        <Body style={styles.text}>This item is not available</Body>
      </View>
    );
  const message = getMessage(props);
  if (!message) return null;
  return (
    <Animated.View entering={FadeIn} style={[styles.box, styles.warning]}>
      <SharedIcon icon={KVIconList.mfWarning} size={16.8} color={colors.orange4} />
      <Body style={styles.text}>{message}</Body>
    </Animated.View>
  );
}

const text = { fontSize: 12, lineHeight: 20, color: colors.gray6 };

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 8, marginTop: 4, padding: 8, borderRadius: 4 },
  error: { backgroundColor: '#fff6f6' },
  warning: { backgroundColor: '#fffdf4' },
  text,
  bold: { ...text, fontWeight: '700' },
});
