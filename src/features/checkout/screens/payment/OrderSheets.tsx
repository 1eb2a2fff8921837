/*
 * Holds the bottom sheets of the payment screen and lets the sections open them through one ref.
 * The sheets stay mounted beside the screen's content, and each gets its data from the current
 * checkout. The address and delivery sheets send their changes through changeOrder and then read
 * the order again, so the screen and the sheets work from the same order. The pickup sheet only
 * shows items, for the group whose index was passed when it was opened.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  DynamicHeightBottomSheet,
  type DynamicHeightBottomSheetHandle,
} from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';
import { ChangeDeliveryOptionsBottomSheet } from '../../components/order-sheets/ChangeDeliveryOptionsBottomSheet';
import { PickUpInstructionsBottomSheet } from '../../components/order-sheets/PickUpInstructionsBottomSheet';
import { isSameAddress } from '../../state/addresses';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { AddressSheet } from './AddressSheet';
import type { useOpenOrder } from './useOpenOrder';

export interface OrderSheetsHandle {
  openShippingAddress: () => void;
  openBillingAddress: () => void;
  openDeliveryOptions: () => void;
  /** `index` is that of the pickup group. */
  openPickupInstructions: (index: number) => void;
}

interface OrderSheetsProps {
  ref: Ref<OrderSheetsHandle>;
  checkout: CheckoutSummary;
  order: ReturnType<typeof useOpenOrder>;
}

/** The sheets for changing the order, and the pickup instructions. */
export function OrderSheets({ ref, checkout, order }: OrderSheetsProps) {
  const { sth, bopus, billing } = checkout;
  // Which of the two reads is used depends on the change. A new shipping address and a rejected
  // delivery change call reload; a new billing address and an accepted delivery change call
  // refresh.
  const { changeOrder, refresh, reload } = order;
  const shippingAddress = useRef<DynamicHeightBottomSheetHandle>(null);
  const billingAddress = useRef<DynamicHeightBottomSheetHandle>(null);
  const deliveryOptions = useRef<DynamicHeightBottomSheetHandle>(null);
  const pickup = useRef<DynamicHeightBottomSheetHandle>(null);
  // Index into bopus.groups. It starts at 0, and an index without a group gives undefined items
  // instead of an error.
  const [pickupGroup, setPickupGroup] = useState(0);
  // Sheets for parts that the order doesn't have aren't rendered, so their refs are null. The
  // optional calls then do nothing: openDeliveryOptions has no effect on an order without sth.
  useImperativeHandle(ref, () => ({
    openShippingAddress: () => shippingAddress.current?.expand(),
    openBillingAddress: () => billingAddress.current?.expand(),
    openDeliveryOptions: () => deliveryOptions.current?.expand(),
    // One sheet serves all pickup groups, so the group has to be chosen along with opening it.
    // Without the state change it would show the group that was opened last.
    openPickupInstructions: (index) => {
      setPickupGroup(index);
      pickup.current?.expand();
    },
  }));

  return (
    <>
      {sth && (
        <AddressSheet
          ref={shippingAddress}
          title="Shipping Address"
          initialAddress={sth.shippingAddress}
          // A different billing address isn't changed.
          updateBillingWithShipping={isSameAddress(billing, sth.shippingAddress)}
          changeOrder={changeOrder}
          readOrder={reload}
        />
      )}
      <AddressSheet
        ref={billingAddress}
        title="Billing Address"
        isBilling
        initialAddress={billing}
        changeOrder={changeOrder}
        readOrder={refresh}
      />
      {sth && (
        <ChangeDeliveryOptionsBottomSheet
          ref={deliveryOptions}
          groups={sth.groups}
          shippingOptions={order.shippingOptions}
          showProp65={sth.shippingAddress.state === 'CA'}
          changeOrder={changeOrder}
          onSuccess={async (options) => {
            // The options are found by the ids of the shipments, which have changed. So both are updated together.
            await refresh();
            // This must wait for the refresh above. If that rejects, this line isn't reached and
            // the options already held stay as they are.
            order.applyShippingOptions(options);
          }}
          onRejected={reload}
          onDone={() => deliveryOptions.current?.close()}
        />
      )}
      {bopus && (
        <DynamicHeightBottomSheet ref={pickup} title="Store Pick Up" enableContentPanningGesture={false}>
          <PickUpInstructionsBottomSheet
            items={bopus.groups[pickupGroup]?.items}
            showProp65={bopus.pickUpAddress.state === 'CA'}
          />
        </DynamicHeightBottomSheet>
      )}
    </>
  );
}
