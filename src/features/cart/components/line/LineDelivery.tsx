import { Pressable, StyleSheet, View } from 'react-native';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body } from '@/components/kv-mobile-components/typography';
import { FulfillmentOption } from '@/features/fulfillment/components/options/FulfillmentOption';
import { FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartItem } from '../../state/cartRecords';
import { useAccessibilityFocusOnBottomSheetClose } from './useAccessibilityFocusOnBottomSheetClose';

const canChange = ({ fulfillmentOptions, quantity }: CartItem) =>
  fulfillmentOptions.some(
    ({ fulfillmentState, availableQty = 0 }) =>
      fulfillmentState === FulfillmentState.BopusCallToOrder ||
      fulfillmentState === FulfillmentState.BopusNearbyStores ||
      availableQty >= quantity,
  );

/** How the line comes to the customer, and the way to another. */
export function LineDelivery({ item, onChange }: { item: CartItem; onChange: () => void }) {
  const { element, setHasBottomSheetOpened } = useAccessibilityFocusOnBottomSheetClose();
  const isChangeable = canChange(item);
  const isStacked = useIsStacked();

  function change() {
    onChange();
    setHasBottomSheetOpened(true);
  }

  return (
    // For keyboards and screen readers there is "Change". Links inside work also where that is missing.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={isChangeable ? change : undefined}
      style={isStacked ? undefined : styles.row}
    >
      <View style={[styles.option, !isStacked && styles.beside]}>
        <FulfillmentOption fulfillmentOption={item.selectedMethod} item={item} />
      </View>
      {isChangeable && (
        <Pressable
          ref={element}
          role="button"
          aria-label={`Change delivery method of ${item.name}`}
          onPress={change}
          style={styles.change}
        >
          <Body underline>Change</Body>
        </Pressable>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 44, alignItems: 'center' },
  option: { flexDirection: 'row' },
  beside: { flex: 1 },
  change: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center' },
});
