import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics';
import {
  DynamicHeightBottomSheet,
  type DynamicHeightBottomSheetHandle,
} from '@/components/kv-mobile-components/bottom-sheet/DynamicHeightBottomSheet';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { getErrorText, isRejection } from '@/core/http/serviceErrors';
import { showAlert } from '@/platform/alert';
import { chooseMultipleShippingOptions } from '../../api/checkoutApi';
import type { ShippingOptions, SthGroup } from '../../state/checkoutRecords';
import { GroupDeliveryOptionsList } from './GroupDeliveryOptionsList';

interface ChangeDeliveryOptionsBottomSheetProps {
  ref: Ref<DynamicHeightBottomSheetHandle>;
  /** What is sent, parcel by parcel. */
  groups: readonly SthGroup[];
  shippingOptions?: ShippingOptions;
  showProp65: boolean;
  /** The only way to change an order: one thing at a time. */
  changeOrder: (change: () => Promise<unknown>) => Promise<void>;
  /** The order goes another way now. */
  onSuccess: (options: ShippingOptions) => Promise<void>;
  /** What is shown isn't the order any more: another phone may have changed it. */
  onRejected: () => Promise<void>;
  /** There is nothing more to do here. */
  onDone: () => void;
}

const FAILURE = 'There was a problem updating your delivery option. Try again later';

/** Lets the customer choose how each parcel goes. */
export function ChangeDeliveryOptionsBottomSheet({
  ref,
  groups,
  shippingOptions,
  showProp65,
  changeOrder,
  onSuccess,
  onRejected,
  onDone,
}: ChangeDeliveryOptionsBottomSheetProps) {
  /** What was chosen here, by the id of the parcel. */
  const [chosen, setChosen] = useState<Record<string, string>>({});
  const [runOne, isApplying] = useOneAtATime();

  async function send() {
    const changes = groups.flatMap(({ orderId, shipmentId, shippingMethodId }) => {
      const method = chosen[shipmentId];
      return method && method !== shippingMethodId
        ? { orderId, shippingGroupId: shipmentId, selectedShippingMethodId: method }
        : [];
    });
    if (changes.length === 0) return;
    try {
      await onSuccess(await chooseMultipleShippingOptions(changes));
      setChosen({});
    } catch (error) {
      const message = getErrorText(error, FAILURE);
      trackEvent('Error_Payment', { errorMsg: message, errorMsgType: 'Payment Failure-Checkout' });
      showAlert('Kestrova', message);
      if (isRejection(error)) await onRejected();
    }
  }

  const apply = () =>
    runOne(async () => {
      await changeOrder(send);
      onDone();
    });

  return (
    <DynamicHeightBottomSheet
      ref={ref}
      title="Choose Your Delivery Option"
      onApply={() => void apply()}
      loading={isApplying}
      // Whoever leaves without "APPLY" has chosen nothing.
      onClose={() => setChosen({})}
    >
      <View style={styles.groups}>
        {groups.map(({ shipmentId, shippingMethodId, items }) => (
          <GroupDeliveryOptionsList
            key={shipmentId}
            items={items}
            methods={shippingOptions?.shippingGroupMap[shipmentId]?.availableShippingMethods ?? []}
            selectedDeliveryOption={chosen[shipmentId] ?? shippingMethodId}
            onSelect={(methodId) => setChosen((others) => ({ ...others, [shipmentId]: methodId }))}
            showProp65={showProp65}
          />
        ))}
      </View>
    </DynamicHeightBottomSheet>
  );
}

const styles = StyleSheet.create({ groups: { gap: 16, padding: 16 } });
