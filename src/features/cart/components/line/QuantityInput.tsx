import { StyleSheet, TextInput, View } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { colors } from '@/components/kv-mobile-components';
import type { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { getQuantityLimit, MAX_LINE_QUANTITY } from '../../state/cartRecords';
import { allowRepeatedTaps } from '@/platform/press/doubleTap';
import { useLatest } from '@/platform/press/useLatest';
import { announce, keepFocus } from '@/platform/screen-reader';
import { QuantityControlButton } from './QuantityControlButton';

/** From here on somebody looks whether the customer has meant that. */
const MANY = 10;

interface QuantityInputProps {
  /** Empty while the field is cleared. */
  value: number | '';
  maxQuantity?: number;
  onValueUpdate: (value: number | '', isTyped: boolean) => void;
  onEndEditing: () => void;
  productId: string;
  /** Says which part it is about. */
  description?: ReturnType<typeof describeBy>;
}

/** How many of a part the cart is to hold: two buttons, and between them the number, which can be typed. */
export function QuantityInput({
  value,
  maxQuantity = MAX_LINE_QUANTITY,
  onValueUpdate,
  onEndEditing,
  productId,
  description,
}: QuantityInputProps) {
  const quantity = value || 0;
  const latestRef = useLatest(quantity);
  const most = getQuantityLimit(quantity, maxQuantity);

  function reportMany(proposal: string, read: number) {
    notifyAboutError(
      `Quantity newStringValue ${proposal} maxQty: ${maxQuantity} analyticsCheckValue: ${read} for ${productId}`,
    );
    trackEvent('updateQuantityIssue', {
      ErrorMsgType: 'Update Quantity Issue',
      ErrorMsg: 'Product quantity more than threshold.',
      productIdList: [productId],
      productQuantityList: [proposal],
    });
  }

  function propose(proposal: string, isTyped: boolean) {
    if (proposal.length > 2) return;
    const read = Number.parseInt(proposal, 10);
    if (read >= MANY) reportMany(proposal, read);
    if (proposal === '') return onValueUpdate('', isTyped);
    if (read < 0) return;
    const wanted = Number(proposal.replaceAll(/\D/g, ''));
    // Who has typed more doesn't see that it became less.
    if (wanted > most) announce(`Quantity ${most}`);
    latestRef.current = Math.min(wanted, most);
    onValueUpdate(latestRef.current, isTyped);
  }
  function add(difference: number) {
    const next = latestRef.current + difference;
    // The bin comes in its place, or there is no more to add. Up to then each of many quick presses counts.
    const goOn = next === (difference < 0 ? 1 : most) ? keepFocus() : allowRepeatedTaps;
    propose(String(next), false);
    goOn();
    if (next > 0) announce(`Quantity ${next}`);
  }

  return (
    <View style={styles.row}>
      <QuantityControlButton
        description={description}
        quantity={quantity}
        accessibilityLabel="Decrease Quantity"
        onPress={() => add(-1)}
      />
      <TextInput
        {...description}
        aria-label="Enter Quantity"
        // As in `EditableInput`.
        placeholder="Enter Quantity"
        placeholderTextColor="transparent"
        value={String(value)}
        onChangeText={(text) => propose(text, true)}
        onBlur={onEndEditing}
        inputMode="numeric"
        enterKeyHint="done"
        selectTextOnFocus
        style={styles.field}
      />
      <QuantityControlButton
        description={description}
        isPositive
        isDisabled={quantity >= most}
        accessibilityLabel="Increase Quantity"
        onPress={() => add(1)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    borderWidth: 1,
    borderRadius: 22,
    borderColor: colors.gray8,
  },
  field: {
    width: 36,
    height: 42,
    padding: 0,
    textAlign: 'center',
    color: colors.black,
    fontFamily: 'KestrovaCondensedHeavy',
    fontSize: 20,
  },
});
