/*
 * Draws one cart line as a swipeable card with the product, links, quantity, deal message and
 * delivery method, and any error above it. Presses go to the parent's callbacks together with the
 * item; the line itself keeps just the draft of an emptied quantity field. The quantity on show is
 * the first one present of that draft, the pending change and the cart's own value. A memo with
 * its own comparison skips renders when a new read of the cart brings equal data.
 */
import { memo, useId, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption } from '@/components/kv-mobile-components/typography';
import { describeBy } from '@/components/kv-mobile-components/utilities/describeBy';
import { getSaveForLaterEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import type { CartDiscount, CartItem } from '../../state/cartRecords';
import { getDealMessage } from '../../state/getDealMessage';
import { usePendingQuantity, cancelLineChange } from '../../state/lineChanges';
import type { CartLineError } from '../../state/lineErrors';
import { getMaxQuantity } from '../../state/lineQuantity';
import { ErrorBox } from './ErrorBox';
import { LineDelivery } from './LineDelivery';
import { LineLink } from './LineLink';
import { LineProduct } from './LineProduct';
import { QuantityInput } from './QuantityInput';
import { SwipeableRow } from './SwipeableRow';

/**
 * Each action receives the item, so a parent can pass the same functions to all its lines. That
 * matters for the memo, which compares functions by identity.
 */
export interface LineActions {
  onOpenPDP: (item: CartItem) => void;
  /** After a swipe, `onRemoveFail` moves the card back. */
  onItemRemove: (item: CartItem, onRemoveFail?: () => void) => void;
  onAddToSaveForLater: (item: CartItem) => void;
  onOrderTypeChange: (item: CartItem) => void;
  /**
   * The quantity can be 0 when it was not typed. An empty field and a typed 0 don't get here.
   */
  onQuantityUpdate: (item: CartItem, quantity: number) => void;
}

interface CartProductItemProps extends LineActions {
  item: CartItem;
  deals: readonly CartDiscount[];
  promotions: readonly CartDiscount[];
  quantityErrorItem?: CartLineError;
}

/**
 * Each read of the cart creates new objects, mostly with the same data. Comparing them is much faster than rendering
 * the line.
 */
const arePropsEqual = (before: CartProductItemProps, after: CartProductItemProps) =>
  Object.entries(after).every(([name, value]) => {
    // Functions must be left out of the JSON comparison: JSON.stringify gives undefined for any of
    // them, so a new callback would pass as equal and the line would go on calling the old one.
    // Identity is tried first because it costs almost nothing.
    const previous: unknown = before[name as keyof CartProductItemProps];
    return (
      previous === value ||
      (typeof value !== 'function' && JSON.stringify(previous) === JSON.stringify(value))
    );
  });

/** A line of the cart. A new quantity shows at once, before the cart has it. */
function CartLine({ item, deals, promotions, quantityErrorItem: error, ...actions }: CartProductItemProps) {
  const { skuNumber, name, unitPrice } = item;
  // Links the quantity field to the product name, so that a screen reader can tell the fields of
  // several lines apart.
  const nameId = useId();
  // The selector stands first so that the hook runs in every render. Items with a
  // configureDescription can't be saved for later.
  const canBeSaved = useAppSelector(getSaveForLaterEnabled) && !item.configureDescription;
  // Example: the cart has 2 and the shopper types 3, so 3 shows as pending. Clearing the field
  // sets the draft to '', which `??` keeps because it isn't null or undefined. When editing ends
  // the draft goes, and without a pending change the 2 returns.
  const pendingQuantity = usePendingQuantity(skuNumber);
  // The content of the quantity field while it is empty or 0. The line isn't changed then: a typed 0 doesn't remove it.
  const [draft, setDraft] = useState<'' | 0>();
  // Promotions come before deals here. Both have the same type, so the compiler wouldn't notice if
  // they were swapped.
  const dealMessage = getDealMessage(item, promotions, deals);

  function updateQuantity(value: number | '', isTyped: boolean) {
    // `isTyped` separates two kinds of 0: a typed one may be the start of further input and stays
    // a draft, while any other is passed on as a real change.
    const isDraft = value === '' || (value === 0 && isTyped);
    setDraft(isDraft ? value : undefined);
    // Drops a change that was still waiting, so a quantity entered before the field was cleared
    // isn't applied after all.
    if (isDraft) cancelLineChange(skuNumber);
    else actions.onQuantityUpdate(item, value);
  }

  // The error box sits outside the swipeable row and stays in place during a swipe. Only the swipe
  // hands over `slideBack`; the "Remove" link moves no card that would have to return. The border
  // takes the colour of the error box: orange for a warning, red otherwise. A unit price of 0 gets
  // no "each" caption.
  return (
    <View style={styles.line} testID="cart-line">
      <ErrorBox isWarning={error?.isWarning}>{error?.errorMessage}</ErrorBox>
      <SwipeableRow onRemove={(slideBack) => actions.onItemRemove(item, slideBack)}>
        <View style={[styles.card, error && (error.isWarning ? styles.warned : styles.rejected)]}>
          <LineProduct item={item} nameId={nameId} onPress={() => actions.onOpenPDP(item)} />
          <View style={styles.controls}>
            <View style={styles.links}>
              <LineLink
                title="Remove"
                label={`Removes ${name} from cart`}
                onPress={() => actions.onItemRemove(item)}
              />
              {canBeSaved && (
                <LineLink
                  title="Save for Later"
                  label={`Move ${name} to Save for Later`}
                  onPress={() => actions.onAddToSaveForLater(item)}
                />
              )}
            </View>
            <View style={styles.quantity}>
              <QuantityInput
                value={draft ?? pendingQuantity ?? item.quantity}
                maxQuantity={getMaxQuantity(item)}
                onValueUpdate={updateQuantity}
                onEndEditing={() => setDraft(undefined)}
                productId={skuNumber}
                description={describeBy(nameId, name)}
              />
              {unitPrice > 0 && <Caption>{`$${unitPrice.toFixed(2)} each`}</Caption>}
            </View>
          </View>
          {!!dealMessage && (
            <Caption semiBold color={colors.stateBlue} style={styles.dealMessage}>
              {dealMessage}
            </Caption>
          )}
          <View style={styles.rule} />
          <LineDelivery item={item} onChange={() => actions.onOrderTypeChange(item)} />
        </View>
      </SwipeableRow>
    </View>
  );
}
export const CartProductItem = memo(CartLine, arePropsEqual);

/**
 * `marginLeft: 'auto'` keeps the quantity at the right edge even when the controls wrap and it has
 * a row to itself.
 */
const styles = StyleSheet.create({
  line: { marginHorizontal: 16 },
  card: {
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray2,
    backgroundColor: colors.white,
  },
  rejected: { borderColor: colors.red4 },
  warned: { borderColor: colors.orange4 },
  controls: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  links: { flexDirection: 'row', gap: 16 },
  quantity: { alignItems: 'center', gap: 4, marginLeft: 'auto' },
  dealMessage: { textAlign: 'center' },
  rule: { height: 1, backgroundColor: colors.gray2 },
});
