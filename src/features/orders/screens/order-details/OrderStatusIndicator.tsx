/*
 * Shows a shipment's status as a title, details and a progress bar, with the possible actions in a
 * footer. The status text drives the title, both colours, the width of the bar and the flags for
 * the footer. The order adds its type, and whether it is a return. Nothing is stored here: presses
 * are passed to the parent, with the receipt's data or the tracking address where needed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import type { StoreDetails } from '@/features/stores/api/wire';
import { getOrderTransactionDate, isDateMoreThan90DaysAgo } from '../../state/orderDates';
import type { OrderDetails, ShipmentGroup } from '../../state/orderRecords';
import type { ReceiptData } from '../../state/orderRoutes';
import {
  getOrderColor,
  getOrderProgress,
  getShipmentStatus,
  getStatusDescription,
  isReceiptBarcodeAvailable,
} from '../../state/orderStatus';
import { IndicatorFooter } from './IndicatorFooter';
import { ShipmentDetails } from './ShipmentDetails';

type Gradient = readonly [string, string];

/**
 * The gradient runs from right to left, so the first colour is at the right end. It needs two
 * colours, so the default repeats black to give a plain bar.
 */
const barColors: Record<'blue' | 'red' | 'green' | 'default', Gradient> = {
  blue: ['rgb(0, 136, 218)', colors.stateBlue],
  red: ['rgb(213, 43, 30)', colors.stateRed],
  green: ['rgb(66, 173, 0)', colors.stateGreen],
  default: [colors.black, colors.black],
};

interface OrderStatusIndicatorProps {
  shipmentGroup: ShipmentGroup;
  orderDetails: OrderDetails;
  /** In upper case. */
  statusDescription?: string;
  bopusStoreDetails?: StoreDetails;
  isStoreLoading: boolean;
  onCancelOrder: () => void;
  onOpenBarcode: () => void;
  onOpenReceiptBarcode: (receipt: ReceiptData) => void;
  /**
   * Called without an address if the shipment has no tracking link.
   */
  onTrackItems: (address?: string) => void;
  navigateToCoreDepositDetails: () => void;
}

/** The status of a shipment, and what the customer can do with it. */
export function OrderStatusIndicator({
  shipmentGroup: shipment,
  orderDetails: order,
  statusDescription,
  bopusStoreDetails: store,
  isStoreLoading,
  onCancelOrder,
  onOpenBarcode,
  onOpenReceiptBarcode,
  onTrackItems,
  navigateToCoreDepositDetails,
}: OrderStatusIndicatorProps) {
  // `orderFulfilled` is taken out because the rest is spread into the footer, whose props leave it
  // out. It is used here for the receipt button.
  const { orderFulfilled, ...status } = getShipmentStatus(statusDescription);
  const isReturn = order.orderStatus === 'RETURN';
  const transactionDate = getOrderTransactionDate(order, shipment) ?? '';
  // Wider than `isReturn`. For a purchase 120 days old, the footer gets true and says 'View Return
  // Details', while the receipt still gets `isReturn` false.
  const isReturnedOrTooOld = isReturn || isDateMoreThan90DaysAgo(transactionDate);

  // The store and the transaction number come from the shipment, not from the order, so each
  // shipment opens its own receipt. Missing values become empty strings.
  const openReceipt = () =>
    onOpenReceiptBarcode({
      orderId: order.orderId,
      storeNumber: shipment.storeNumber ?? '',
      transactionNumber: shipment.transactionNumber ?? '',
      transactionDate,
      isReturn,
    });

  // A cancelled shipment shows no details, just the title and the bar. The bar is full if
  // `getOrderProgress` has no width for the status. The receipt button needs a barcode and also a
  // shipment that is fulfilled, returned or too old, so a recent purchase in process doesn't get
  // one. The part names of all products are joined into one flat list for the footer's labels.
  return (
    <View style={styles.frame}>
      <View style={styles.card}>
        <Title
          size={3}
          role="heading"
          style={getOrderColor(statusDescription)}
          color={isReturn ? colors.black : undefined}
        >
          {getStatusDescription(statusDescription, order.orderType)}
        </Title>
        {!status.shipmentIsCancelled && (
          <ShipmentDetails
            shipment={shipment}
            order={order}
            store={store}
            isStoreLoading={isStoreLoading}
            onDepositPress={navigateToCoreDepositDetails}
          />
        )}
        <View style={styles.track}>
          <LinearGradient
            colors={getOrderColor(statusDescription, barColors)}
            start={{ x: 1, y: 0 }}
            end={{ x: 0, y: 0 }}
            style={[styles.bar, { width: getOrderProgress(statusDescription) ?? '100%' }]}
          />
        </View>
      </View>
      <IndicatorFooter
        {...status}
        orderType={order.orderType}
        receiptBarcodeAvailable={
          isReceiptBarcodeAvailable(shipment, order) && (orderFulfilled || isReturnedOrTooOld)
        }
        cancellable={shipment.cancellable}
        parts={shipment.products.flatMap(({ items }) => items.map(({ name }) => name))}
        isReturn={isReturnedOrTooOld}
        shippingMethodId={shipment.shippingMethodId}
        onCancelOrder={onCancelOrder}
        onOpenBarcode={onOpenBarcode}
        onOpenReceiptBarcode={openReceipt}
        onTrackItems={() => onTrackItems(shipment.trackingNumberUrl)}
      />
    </View>
  );
}

/**
 * The hidden overflow clips the footer to the rounded corners of the frame, and the bar to those
 * of its track.
 */
const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.gray2,
    borderRadius: 8,
    backgroundColor: colors.gray1,
  },
  card: { gap: 4, padding: 16, backgroundColor: colors.white },
  track: { height: 5, marginTop: 12, borderRadius: 3, overflow: 'hidden', backgroundColor: colors.gray2 },
  bar: { height: 5 },
});
