/*
 * Chooses the actions below the status of a shipment. The cases are checked in order and the first
 * match decides: nothing, the notes for a home delivery in process, the pick-up barcode, or else
 * the tracking and receipt buttons. It keeps no state, and each press goes to a handler from the
 * parent.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Body } from '@/components/kv-mobile-components/typography';
import { OrderCategory, ShippingMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import type { getShipmentStatus } from '../../state/orderStatus';
import { IndicatorFooterButton } from './IndicatorFooterButton';
import { IndicatorReceiptIcon, TruckIcon } from './indicatorIcons';

interface IndicatorFooterProps extends Omit<ReturnType<typeof getShipmentStatus>, 'orderFulfilled'> {
  orderType: OrderCategory;
  /**
   * Already takes the status and the age of the purchase into account, so it isn't checked again
   * here.
   */
  receiptBarcodeAvailable: boolean;
  cancellable?: boolean;
  /** The names of the parts in the shipment. They tell screen readers which shipment a button belongs to. */
  parts: readonly string[];
  /** Already returned, or too old to be returned. */
  isReturn: boolean;
  /**
   * Compared as text, so a shipment without a method counts as one that can be tracked.
   */
  shippingMethodId?: string;
  onCancelOrder: () => void;
  onOpenBarcode: () => void;
  onOpenReceiptBarcode: () => void;
  onTrackItems: () => void;
}

/** The actions that are possible with the shipment's current status. */
export function IndicatorFooter({
  orderType,
  shipmentIsCancelled,
  shipmentIsProcessing,
  bopusReadyForPickup,
  receiptBarcodeAvailable,
  cancellable,
  parts,
  isReturn,
  shippingMethodId,
  onCancelOrder,
  onOpenBarcode,
  onOpenReceiptBarcode,
  onTrackItems,
}: IndicatorFooterProps) {
  // Has to come first. A cancelled home delivery that isn't processing would otherwise reach the
  // last case and offer tracking.
  if (shipmentIsCancelled || orderType === OrderCategory.UNKNOWN) return null;
  // Same-day deliveries have no tracking.
  const canBeTracked = String(shippingMethodId) !== ShippingMethod.SAMEDAY;
  const isShipToHome = orderType === OrderCategory.SHIP_TO_HOME;

  // Returns before the buttons below, so neither tracking nor a receipt is offered yet. A same-day
  // delivery has no note about tracking, just the cancel button if `cancellable` is set.
  if (isShipToHome && shipmentIsProcessing)
    return (
      <View style={styles.notes}>
        {canBeTracked && (
          <Body style={styles.centred}>Tracking will become available when your order ships</Body>
        )}
        {cancellable && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`Cancel Order of ${parts.join(', ')}`}
            onPress={onCancelOrder}
            style={styles.cancel}
          >
            <Body underline>Cancel Order</Body>
          </TouchableOpacity>
        )}
      </View>
    );
  // Once the pick-up is ready, its barcode is the single action, even if a receipt is available.
  // Until then, a pick-up order goes on to the last case.
  if (orderType === OrderCategory.BUY_ONLINE_PICK_UP_IN_STORE && bopusReadyForPickup)
    return (
      <IndicatorFooterButton
        Icon={<IndicatorReceiptIcon />}
        text="View Pick Up Barcode"
        onPress={onOpenBarcode}
      />
    );
  // The two buttons are independent: a home delivery with a receipt gets both, and a store
  // purchase can get the receipt button alone.
  return (
    <>
      {isShipToHome && canBeTracked && (
        <IndicatorFooterButton
          Icon={<TruckIcon />}
          text="Track Item(s)"
          aria-label={`Track Items: ${parts.join(', ')}`}
          onPress={onTrackItems}
        />
      )}
      {receiptBarcodeAvailable && (
        <IndicatorFooterButton
          Icon={<IndicatorReceiptIcon />}
          text={isReturn ? 'View Return Details' : 'View Return Barcode'}
          onPress={onOpenReceiptBarcode}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  notes: { paddingHorizontal: 16 },
  centred: { paddingTop: 12, textAlign: 'center' },
  cancel: { alignItems: 'center', justifyContent: 'center', minHeight: 44 },
});
