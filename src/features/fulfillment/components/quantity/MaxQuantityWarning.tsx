/*
 * Shows at most one message box under a quantity. Without a selected option it is the red box for
 * an unavailable item. Otherwise `getQuantityWarning` supplies the text for an orange box that
 * fades in, and `MarkedText` renders it, so the message may mark bold parts with asterisks.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import type { SkuFulfillmentOption } from '../../state/fulfillmentRecords';
import { getQuantityWarning } from '../../state/quantityWarning';
import { MarkedText } from './MarkedText';

interface MaxQuantityWarningProps {
  quantity: number;
  item: { fulfillmentOptions?: readonly SkuFulfillmentOption[] };
  selectedFulfillmentOpt?: SkuFulfillmentOption;
}

/** Says why no more of a part can be added, or that the part is unavailable. */
export function MaxQuantityWarning({ quantity, item, selectedFulfillmentOpt }: MaxQuantityWarningProps) {
  if (!selectedFulfillmentOpt)
    return (
      <View style={[styles.box, styles.error]}>
        <SharedIcon icon={KVIconList.mfAlert} size={17} color={colors.red4} />
        <MarkedText style={styles.text}>This item is not available</MarkedText>
      </View>
    );
  // Missing stock counts as 0. A selected option without stock makes `message` false, so no box
  // appears at all: the quantity warning is only for options that have some stock.
  const isAvailable = (selectedFulfillmentOpt.availableQty ?? 0) > 0;
  const message =
    isAvailable && getQuantityWarning(quantity, selectedFulfillmentOpt, item.fulfillmentOptions);
  if (!message) return null;
  return (
    <Animated.View entering={FadeIn} style={[styles.box, styles.warning]}>
      <SharedIcon icon={KVIconList.mfWarning} size={16.8} color={colors.orange4} />
      <MarkedText style={styles.text}>{message}</MarkedText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 8, marginTop: 4, padding: 8, borderRadius: 4 },
  error: { backgroundColor: '#fff6f6' },
  warning: { backgroundColor: '#fffdf4' },
  text: { lineHeight: 20 },
});
