/*
 * Draws one order of the history with its date, title and total, then its shipments and a details
 * button. The shipments and the button get the same `onPress`, so they lead to the same place.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import { BorderlessButton } from '../../components/BorderlessButton';
import { formatOrderDate } from '../../state/orderDates';
import type { OrderDetails } from '../../state/orderRecords';
import { getOrderTitle } from '../../state/orderStatus';
import { ShippingGroup } from './ShippingGroup';

/**
 * `useIsStacked` is a hook, so its call must stay unconditional even though it sits inside the
 * style. When it returns true, the style is `false`, which React Native ignores, and the total
 * moves below the title.
 */
const OrderTitle = ({ order }: { order: OrderDetails }) => (
  <View>
    <Title role="heading">{formatOrderDate(order.orderDate)}</Title>
    <View style={!useIsStacked() && styles.line}>
      <Body>
        {getOrderTitle(order.orderType, order.orderStatusDescription)} #{order.orderId}
      </Body>
      <Body style={styles.total}>Total: {formatPrice(order.orderPrice.totalPrice)}</Body>
    </View>
  </View>
);

interface OrderHistoryItemProps {
  order: OrderDetails;
  onPress: () => void;
}

/**
 * Shipments to the home each show their own status, whereas those of other orders all show the
 * status of the order. The index is part of the key because two shipments can have the same type.
 */
export const OrderHistoryItem = ({ order, onPress }: OrderHistoryItemProps) => (
  <>
    <View style={styles.gap} />
    <View style={styles.order}>
      <OrderTitle order={order} />
      {order.shipmentGroups.map((shipment, index) => (
        <ShippingGroup
          key={`${shipment.shipmentType} ${index}`}
          status={
            order.orderType === OrderCategory.SHIP_TO_HOME
              ? shipment.shipmentStatusDescription
              : order.orderStatusDescription
          }
          orderType={order.orderType}
          itemsCount={shipment.itemsCount}
          products={shipment.products}
          onPress={onPress}
        />
      ))}
      <BorderlessButton
        title="View Details"
        label={`View Details of order ${order.orderId}`}
        onPress={onPress}
      />
    </View>
  </>
);

/**
 * `flexShrink: 0` keeps the total at its full width, so a long title has to wrap instead.
 */
const styles = StyleSheet.create({
  gap: { height: 8, backgroundColor: colors.gray1 },
  order: { gap: 12, paddingTop: 16, paddingBottom: 4, paddingHorizontal: 16 },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 16 },
  total: { flexShrink: 0 },
});
