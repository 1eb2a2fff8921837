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
  groups: readonly SthGroup[];
  shippingOptions?: ShippingOptions;
  showProp65: boolean;
  /** Runs one change of the order at a time. */
  changeOrder: (change: () => Promise<unknown>) => Promise<void>;
  /** Called when the shipping methods were changed. */
  onSuccess: (options: ShippingOptions) => Promise<void>;
  /** Called when the change was rejected, because another phone may have changed the order. */
  onRejected: () => Promise<void>;
  /** Called at the end, after a success or a failure. */
  onDone: () => void;
}

const FAILURE = 'There was a problem updating your delivery option. Try again later';

/** Lets the customer select a shipping method for each shipment. */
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
  /** The selected shipping methods by shipment id. */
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
      // Closing the sheet without "APPLY" discards the selection.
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
