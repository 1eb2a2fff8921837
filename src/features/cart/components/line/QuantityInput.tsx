/*
 * Lets the customer change a quantity by typing or by pressing a button, and passes accepted
 * values to the parent, which owns the quantity. Both ways end in `change`, which rejects, reports
 * or lowers the input. Presses go through `add` first, which counts from `latestRef` and not from
 * the rendered value, so that a press before the next render isn't lost.
 */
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

/** Quantities from here on are reported, because they may be a mistake. */
const REPORTED_QUANTITY = 10;

interface QuantityInputProps {
  /** Empty while the field is cleared. */
  value: number | '';
  maxQuantity?: number;
  onValueUpdate: (value: number | '', isTyped: boolean) => void;
  onEndEditing: () => void;
  productId: string;
  /** Tells screen readers which part this is about. */
  description?: ReturnType<typeof describeBy>;
}

/** The quantity of a part: two buttons, and between them a field. */
export function QuantityInput({
  value,
  maxQuantity = MAX_LINE_QUANTITY,
  onValueUpdate,
  onEndEditing,
  productId,
  description,
}: QuantityInputProps) {
  // For the buttons and the limit, an empty field counts as 0.
  const quantity = value || 0;
  const latestRef = useLatest(quantity);
  const max = getQuantityLimit(quantity, maxQuantity);

  function reportLargeQuantity(text: string, parsed: number) {
    notifyAboutError(
      `Quantity newStringValue ${text} maxQty: ${maxQuantity} analyticsCheckValue: ${parsed} for ${productId}`,
    );
    trackEvent('updateQuantityIssue', {
      ErrorMsgType: 'Update Quantity Issue',
      ErrorMsg: 'Product quantity more than threshold.',
      productIdList: [productId],
      productQuantityList: [text],
    });
  }

  function change(text: string, isTyped: boolean) {
    // A third character is ignored, and the parent isn't told.
    if (text.length > 2) return;
    const parsed = Number.parseInt(text, 10);
    // Only reports: the change still goes on. The number is the one asked for, before it is
    // lowered to the limit.
    if (parsed >= REPORTED_QUANTITY) reportLargeQuantity(text, parsed);
    // Must come before the digits are read: `Number('')` is 0, so a cleared field would turn into
    // a quantity of 0.
    if (text === '') return onValueUpdate('', isTyped);
    if (parsed < 0) return;
    // Drops everything but digits. For ".5", `parseInt` gives `NaN`, which fails both comparisons
    // above, and the result here is 5.
    const typedQuantity = Number(text.replaceAll(/\D/g, ''));
    // Screen reader users can't see that the number was lowered.
    if (typedQuantity > max) announce(`Quantity ${max}`);
    // Set at once, so that the next press counts from it even before a render. With a limit of 5,
    // typing 8 stores and reports 5.
    latestRef.current = Math.min(typedQuantity, max);
    onValueUpdate(latestRef.current, isTyped);
  }
  function add(difference: number) {
    const next = latestRef.current + difference;
    // At 1, the trash icon replaces "-". At the maximum, "+" is disabled. Until then, each of several quick presses counts.
    const afterPress = next === (difference < 0 ? 1 : max) ? keepFocus() : allowRepeatedTaps;
    // `keepFocus()` has already run above, before the quantity changes. The function it returned
    // runs after the change, so this order matters.
    change(String(next), false);
    afterPress();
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
        // For the same reason as in `EditableInput`.
        placeholder="Enter Quantity"
        placeholderTextColor="transparent"
        value={String(value)}
        onChangeText={(typed) => change(typed, true)}
        onBlur={onEndEditing}
        inputMode="numeric"
        enterKeyHint="done"
        selectTextOnFocus
        style={styles.field}
      />
      <QuantityControlButton
        description={description}
        isPositive
        isDisabled={quantity >= max}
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
