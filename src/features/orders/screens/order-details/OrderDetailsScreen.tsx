import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeedbackStaticButton } from '@/analytics/feedback/FeedbackStaticButton';
import { qualtricsProjectConfig } from '@/analytics/feedback/qualtricsProjectConfig';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { useIsCovered } from '@/components/kv-mobile-components/loading/useIsCovered';
import { ScrollScreen } from '@/components/kv-mobile-components/sticky-header/ScrollScreen';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { OrderSummary } from '@/features/checkout/components/OrderSummary';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import { getStoreDetails } from '@/features/stores/api/storeApi';
import type { AccountRoutes, InnerScreenProps } from '@/navigation/routes';
import { useOnReturn } from '@/navigation/useOnReturn';
import { formatOrderDate } from '../../state/orderDates';
import { isOver, showReceiptBarcodeForShipment } from '../../state/orderStatus';
import { isStorePurchaseWithReceipt } from '../../state/isStorePurchaseWithReceipt';
import { OrderDetailsTooltip } from './OrderDetailsTooltip';
import { OrderInformation } from './OrderInformation';
import { ShipmentSection } from './ShipmentSection';
import { useOrder } from './useOrder';

type OrderDetailsScreenProps = InnerScreenProps<AccountRoutes, 'OrderDetails'>;

const NOTE = 'Your order will come in multiple\n shipments. Your card could be\n charged for each shipment.';

/** One order: where each of its shipments is, and what it has cost. */
export function OrderDetailsScreen({ route, navigation }: OrderDetailsScreenProps) {
  const { order, isBusy, isCancelling, cancelShipment } = useOrder(route.params);
  const { orderPrice: price, orderType, storeNumber } = order;
  const [isNoteVisible, setIsNoteVisible] = useState(false);
  const isSent = orderType === OrderCategory.SHIP_TO_HOME;
  const isFromStore = !isSent && !!storeNumber;
  const {
    data: store,
    loading,
    refetch,
  } = useFetch({
    queryFn: async () => (await getStoreDetails(storeNumber)).storeDetails,
    watch: storeNumber,
    enabled: isFromStore,
  });
  // It may have opened meanwhile.
  useOnReturn(() => {
    if (isFromStore) void refetch();
  });
  const date = formatOrderDate(order.orderDate);
  const hasReceipt =
    isStorePurchaseWithReceipt(order) ||
    order.shipmentGroups.some((shipment) => showReceiptBarcodeForShipment(shipment, order));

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
      <View style={styles.block}>
        <Title size={2} role="heading">
          {date}
        </Title>
        <View style={styles.total}>
          <Subtitle size={2} style={styles.totalText}>
            Order Total: {formatPrice(price.totalPrice)}
          </Subtitle>
          {isSent && (
            <OrderDetailsTooltip
              content={NOTE}
              isVisible={isNoteVisible}
              onClose={() => setIsNoteVisible(false)}
            >
              <NativeTouchable
                onPress={() => setIsNoteVisible(!isNoteVisible)}
                attributes={{ accessibilityLabel: 'info', accessibilityRole: 'button' }}
              >
                <View style={styles.info}>
                  <SharedIcon icon={KVIconList.informationIos} size={20} color={colors.black} />
                </View>
              </NativeTouchable>
            </OrderDetailsTooltip>
          )}
        </View>
      </View>
      {order.shipmentGroups.map((shipment, index) => (
        <ShipmentSection
          key={shipment.shipmentId ?? index}
          shipment={shipment}
          order={order}
          store={store}
          isStoreComing={loading && !store}
          onCancel={() => void cancelShipment(shipment)}
        />
      ))}
      <View style={styles.gap} />
      <OrderInformation
        hideShippingAddress={!isSent}
        paymentsInformation={order.paymentsInformation}
        isOver={isOver(order)}
        shippingAddress={order.shippingAddress}
        billingAddress={order.billingAddress}
      />
      {/* Where the prices are missing, it would say that nothing was paid. */}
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
            // They stand among the payments.
            giftCardDiscount: 0,
            rewardsDiscount: 0,
          }}
        />
      )}
    </ScrollScreen>
  );
}

const styles = StyleSheet.create({
  block: { padding: 16 },
  total: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  totalText: { flexShrink: 1 },
  info: { alignItems: 'center', justifyContent: 'center', width: 44, height: 44 },
  gap: { height: 8, backgroundColor: colors.gray1 },
  aboveFeedback: { paddingBottom: 96 },
});
