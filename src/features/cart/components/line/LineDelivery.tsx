/*
 * Shows the chosen delivery method of a line and lets the shopper change it if some option allows
 * that. The row and the "Change" button share one handler, which calls the parent and then tells
 * the focus hook that a sheet has opened. The hook's ref is on the button.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body } from '@/components/kv-mobile-components/typography';
import { FulfillmentOption } from '@/features/fulfillment/components/options/FulfillmentOption';
import { FulfillmentState } from '@/features/fulfillment/state/fulfillmentRecords';
import type { CartItem } from '../../state/cartRecords';
import { useAccessibilityFocusOnBottomSheetClose } from './useAccessibilityFocusOnBottomSheetClose';

/**
 * One suitable option is enough. The two Bopus states count whatever their stock; others need
 * enough for the whole line, so 2 available don't suffice for a quantity of 3. A missing
 * availableQty counts as 0, and an empty list gives false.
 */
const canChange = ({ fulfillmentOptions, quantity }: CartItem) =>
  fulfillmentOptions.some(
    ({ fulfillmentState, availableQty = 0 }) =>
      fulfillmentState === FulfillmentState.BopusCallToOrder ||
      fulfillmentState === FulfillmentState.BopusNearbyStores ||
      availableQty >= quantity,
  );

/** The delivery method of a line, with a button to change it. */
export function LineDelivery({ item, onChange }: { item: CartItem; onChange: () => void }) {
  const { element, setHasBottomSheetOpened } = useAccessibilityFocusOnBottomSheetClose();
  const isChangeable = canChange(item);
  const isStacked = useIsStacked();

  // Used for both press targets, so the hook learns of the sheet whichever one was pressed.
  function change() {
    onChange();
    setHasBottomSheetOpened(true);
  }

  return (
    // Keyboards and screen readers use the "Change" button. The links inside work even without that button.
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

/**
 * The minimum height of 44 keeps the small "Change" text easy to hit.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, minHeight: 44, alignItems: 'center' },
  option: { flexDirection: 'row' },
  beside: { flex: 1 },
  change: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center' },
});
