/*
 * Shows one order from top to bottom: header, shipments, addresses with payments, and costs.
 * `useOrder` supplies the order for the route's parameters, and `useOrderStore` then supplies the
 * store for that order. The screen works out the facts that several parts share and passes them
 * down. Cancelling goes the other way: a section calls `onCancel`, which hands its shipment to
 * `cancelShipment`.
 */
import { StyleSheet, View } from 'react-native';
import { FeedbackStaticButton } from '@/analytics/feedback/FeedbackStaticButton';
import { qualtricsProjectConfig } from '@/analytics/feedback/qualtricsProjectConfig';
import { colors } from '@/components/kv-mobile-components';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { ScrollScreen } from '@/components/kv-mobile-components/sticky-header/ScrollScreen';
import { OrderSummary } from '@/features/checkout/components/OrderSummary';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { formatOrderDate } from '../../state/orderDates';
import { isFinished, showReceiptBarcodeForShipment } from '../../state/orderStatus';
import { isStorePurchaseWithReceipt } from '../../state/barcodes';
import { OrderHeader } from './OrderHeader';
import { OrderInformation } from './OrderInformation';
import { ShipmentSection } from './ShipmentSection';
import { useOrder } from './useOrder';
import { useOrderStore } from './useOrderStore';

type OrderDetailsScreenProps = InnerScreenProps<AccountRoutes, 'OrderDetails'>;

/** An order with its shipments, payments and costs. */
export function OrderDetailsScreen({ route, navigation }: OrderDetailsScreenProps) {
  // The order is read at once, even while `isBusy` is set, so the hook must give an object with
  // `orderPrice` and `shipmentGroups` on every render.
  const { order, isBusy, isCancelling, cancelShipment } = useOrder(route.params);
  const { orderPrice: price, orderType } = order;
  // Switches on the header's note about several shipments and the shipping address further down.
  const isShipToHome = orderType === OrderCategory.SHIP_TO_HOME;
  const { store, isStoreLoading } = useOrderStore(order);
  const date = formatOrderDate(order.orderDate);
  // One shipment with a receipt barcode is enough. The result decides both whether the feedback
  // button appears and how much room is left at the end of the costs.
  const hasReceipt =
    isStorePurchaseWithReceipt(order) ||
    order.shipmentGroups.some((shipment) => showReceiptBarcodeForShipment(shipment, order));

  // The cover gets both kinds of work as its first argument and cancelling alone as its second, so
  // it can tell them apart. A shipment without an id is keyed by its position. In the summary, a
  // missing subtotal, shipping or tax counts as 0, and a total of 0 is still shown, because the
  // check is for undefined.
  return (
    <ScrollScreen
      header={{
        headerTitle: 'Order Details',
        accessibilityRole: 'header',
        headerSubtitle: date,
        onBackPress: navigation.goBack,
      }}
      isCovered={useIsCovered(isBusy || isCancelling, isCancelling)}
      above={
        hasReceipt && (
          <FeedbackStaticButton interceptID={qualtricsProjectConfig.interceptId.inStoreReturnReview} />
        )
      }
    >
      <OrderHeader date={date} totalPrice={price.totalPrice} isShipToHome={isShipToHome} />
      {order.shipmentGroups.map((shipment, index) => (
        <ShipmentSection
          key={shipment.shipmentId ?? index}
          shipment={shipment}
          order={order}
          store={store}
          isStoreLoading={isStoreLoading}
          onCancel={() => void cancelShipment(shipment)}
        />
      ))}
      <View style={styles.gap} />
      <OrderInformation
        hideShippingAddress={!isShipToHome}
        paymentsInformation={order.paymentsInformation}
        isFinished={isFinished(order)}
        shippingAddress={order.shippingAddress}
        billingAddress={order.billingAddress}
      />
      {/* Without prices, the summary would say that nothing was paid. */}
      {price.totalPrice !== undefined && (
        <OrderSummary
          style={[styles.block, hasReceipt && styles.aboveFeedback]}
          orderSummary={{
            subTotal: price.subTotal ?? 0,
            savings: price.savingsPrice,
            promotions: price.promotionsPrice,
            corePrice: price.corePrice,
            shipping: price.shippingPrice ?? 0,
            stateBatteryTax: price.stateBatteryTax,
            tax: price.taxPrice ?? 0,
            total: price.totalPrice,
            // Gift cards and rewards are listed with the payments.
            giftCardDiscount: 0,
            rewardsDiscount: 0,
          }}
        />
      )}
    </ScrollScreen>
  );
}

/**
 * `paddingBottom` wins over the general padding, so the costs end with 96 instead of 16 when the
 * feedback button is there.
 */
const styles = StyleSheet.create({
  block: { padding: 16 },
  gap: { height: 8, backgroundColor: colors.gray1 },
  aboveFeedback: { paddingBottom: 96 },
});
