/*
 * Shows the delivery options of one cart line and hands the chosen one back through a callback in
 * the route params. `useFulfillmentOption` holds the choice while the sheet is open, and each
 * render passes it through `resolveHomeDelivery`. That resolved value is what the options group
 * shows as selected and what APPLY returns. A change of store during that time is the condition
 * for closing the sheet without a callback.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Overline, Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import { FulfillmentOptionsGroup } from '@/features/fulfillment/components/options/FulfillmentOptionsGroup';
import { resolveHomeDelivery } from '@/features/fulfillment/state/deliveryChoice';
import { useFulfillmentOption } from '@/features/fulfillment/state/useFulfillmentOption';
import { getStoreId } from '@/features/stores/state/storesSlice';
import type { RootRoutes } from '@/navigation/routes';
import { useCloseWhen } from '@/navigation/useCloseWhen';

/** Lets the customer choose another delivery method for a line. The screen that opened the sheet makes the change. */
export function ChangeOrderTypeBottomSheet({
  route,
  navigation,
}: StackScreenProps<RootRoutes, 'ChangeOrderTypeBottomSheet'>) {
  const { item, onSelectedOrderType } = route.params;
  const { fulfillmentOptions, quantity } = item;
  const { selectedFulfillmentOpt, setSelectedFulfillmentOpt } = useFulfillmentOption(item);
  const selected = resolveHomeDelivery(fulfillmentOptions, selectedFulfillmentOpt, quantity);

  // The options are only valid for the store that the sheet was opened with.
  const storeId = useAppSelector(getStoreId);
  // The setter is left out on purpose: this keeps the store ID of the first render, while
  // `storeId` follows the store.
  const [openedFor] = useState(storeId);
  // If there was no store ID at the first render, the check stays off, so a store that is filled
  // in later does not count as a change.
  useCloseWhen(!!openedFor && storeId !== openedFor);

  // The sheet starts to leave before the callback runs. Without a resolved option, APPLY only
  // closes it and the line stays as it was.
  function apply() {
    navigation.goBack();
    if (selected) onSelectedOrderType(selected, item);
  }

  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <View>
        <Title size={3} role="heading">
          Change Delivery Method
        </Title>
        <Overline>Please select an option below</Overline>
      </View>
      <FulfillmentOptionsGroup
        item={item}
        itemQuantity={quantity}
        selected={selected}
        onShippingTypeChange={setSelectedFulfillmentOpt}
      />
      <Button size="large" onPress={apply}>
        APPLY
      </Button>
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, paddingHorizontal: 16 } });
