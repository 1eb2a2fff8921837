/*
 * A list of cards of which the customer picks one. The parent owns the choice: it passes the
 * selected option in and hears of a new one through onShippingTypeChange. The quantity first
 * decides which options are listed, and then, card by card, whether an option has enough pieces to
 * be chosen. Each card sits in a wrapper keyed by position, so the remembered height belongs to
 * the place in the list and not to the option.
 */
import { type PropsWithChildren, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, KVRadioButton } from '@/components/kv-mobile-components';
import type { CartProduct } from '@/features/cart/api/addProductToCart';
import { getShownOptions } from '../../state/deliveryChoice';
import { FulfillmentState, type SkuFulfillmentOption } from '../../state/fulfillmentRecords';
import { getFulFillmentTextByID, isFulfillmentOptionAvailable } from '../../state/fulfillmentTypes';
import { ignoreSecondTap } from '@/platform/press/doubleTap';
import { FulfillmentOption } from './FulfillmentOption';

interface CardProps {
  option: SkuFulfillmentOption;
  item: CartProduct;
  itemQuantity?: number;
  isSelected: boolean;
  /**
   * Gets the whole option, not only its type id.
   */
  onSelect: (option: SkuFulfillmentOption) => void;
}

function Card({ option, item, itemQuantity = 0, isSelected, onSelect }: CardProps) {
  const { availableQty = 0, fulfillmentState, fulfillmentTypeId } = option;
  // With 3 available, a quantity of 5 is too many and a quantity of 3 is fine. A count of 0 or
  // none at all doesn't rule the option out here; its state then decides alone.
  const hasTooFew = availableQty > 0 && availableQty < itemQuantity;
  const notAvailable = hasTooFew || !isFulfillmentOptionAvailable(fulfillmentState);
  // Nearby stores can't be chosen, but that must not set notAvailable, which would replace the
  // subtitle and its link with "Not Available".
  const isDisabled = notAvailable || fulfillmentState === FulfillmentState.BopusNearbyStores;
  // Shared by the card and the radio button, so both report the same option.
  const select = () => onSelect(option);

  return (
    // Keyboards and screen readers use the radio button. The links inside work even if the card is disabled.
    <Pressable
      testID="fulfillment-options-card"
      accessible={false}
      tabIndex={-1}
      onPress={isDisabled ? undefined : select}
      style={[styles.card, isSelected && styles.selected, isDisabled && styles.disabled]}
    >
      <FulfillmentOption fulfillmentOption={option} item={item} notAvailable={notAvailable} />
      <KVRadioButton
        testID="fulfillment-options-radio-button"
        accessibilityLabel={getFulFillmentTextByID(fulfillmentTypeId) ?? ''}
        active={isSelected}
        disabled={isDisabled}
        onPress={select}
        hitSlop={14}
      />
    </Pressable>
  );
}

/** Never becomes lower. Each press on "+" may change the text here, and the "+" must stay under the finger. */
function StableHeight({ children }: PropsWithChildren) {
  // Heights of 60, 80 and 60 give a minimum of 60, 80 and again 80. Once the maximum stays the
  // same, the state doesn't change, so measuring causes no endless renders.
  const [minHeight, setMinHeight] = useState(0);
  return (
    <View
      style={{ minHeight }}
      onLayout={({ nativeEvent: { layout } }) => setMinHeight((height) => Math.max(height, layout.height))}
    >
      {children}
    </View>
  );
}

interface FulfillmentOptionsGroupProps {
  item: CartProduct;
  itemQuantity?: number;
  /**
   * Compared by type id, so an equal option from newly loaded data still counts as selected.
   */
  selected?: SkuFulfillmentOption;
  onShippingTypeChange: (option: SkuFulfillmentOption) => void;
}

/** Lets the customer choose a delivery method. */
export function FulfillmentOptionsGroup({
  item,
  itemQuantity,
  selected,
  onShippingTypeChange,
}: FulfillmentOptionsGroupProps) {
  const options = getShownOptions(item.fulfillmentOptions ?? [], itemQuantity);
  // Without options there is no empty radio group for screen readers to announce.
  if (options.length === 0) return null;
  return (
    // Another quantity can change the height of the group. A quick second press on "-" must not choose the option that
    // moves there.
    <View style={styles.group} role="radiogroup" onLayout={ignoreSecondTap}>
      {options.map((option, index) => (
        // Several options can have the same type.
        <StableHeight key={index}>
          <Card
            key={option.fulfillmentTypeId}
            option={option}
            item={item}
            itemQuantity={itemQuantity}
            isSelected={option.fulfillmentTypeId === selected?.fulfillmentTypeId}
            onSelect={onShippingTypeChange}
          />
        </StableHeight>
      ))}
    </View>
  );
}

/**
 * `selected` sets the border and shadow, `disabled` only the background, so a chosen card that
 * becomes disabled shows both.
 */
const styles = StyleSheet.create({
  group: { gap: 8 },
  card: {
    flexDirection: 'row',
    flexGrow: 1,
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.gray8,
    backgroundColor: colors.white,
  },
  selected: {
    borderColor: colors.black,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 4,
    elevation: 4,
  },
  disabled: { backgroundColor: colors.gray1 },
});
