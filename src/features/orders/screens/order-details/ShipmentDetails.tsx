/*
 * Shows the lines about a shipment's arrival as separate conditions rather than one branch, so
 * several can appear together. A return shows its refund, a delivery to the home its method and
 * estimate, and other orders the store that the parent has loaded. The core deposit line doesn't
 * depend on these cases and only passes its press to the parent.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { formatPrice } from '@/core/formatters';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { StoreDetails } from '@/features/stores/api/wire';
import { getDeliveryEstimate } from '../../state/orderDates';
import type { OrderDetails, ShipmentGroup } from '../../state/orderRecords';
import { SkeletonLines } from './SkeletonLines';

interface ShipmentDetailsProps {
  shipment: ShipmentGroup;
  order: OrderDetails;
  /** The store for the pickup. */
  store?: StoreDetails;
  /**
   * Should be true only while `store` is still absent, because the placeholder and the address are
   * shown independently of each other.
   */
  isStoreLoading: boolean;
  onDepositPress: () => void;
}

/** How, when and where the shipment arrives, or the refund of a return. */
export function ShipmentDetails({
  shipment,
  order,
  store,
  isStoreLoading,
  onDepositPress,
}: ShipmentDetailsProps) {
  // The two flags read different fields, so both can be true: a returned home delivery shows the
  // refund and its shipping lines, but no store.
  const isReturn = order.orderStatus === 'RETURN';
  const isShipToHome = order.orderType === OrderCategory.SHIP_TO_HOME;
  const estimate = getDeliveryEstimate(shipment.estimatedDeliveryTime);
  // `??` skips only null and undefined, so a 0 on the shipment wins over the order's price. With 0
  // here and 15 on the order, the deposit line is left out; with no value here, it shows 15.
  const corePrice = shipment.corePrice ?? order.orderPrice.corePrice ?? 0;
  return (
    <>
      {isReturn && (
        <Body color={colors.gray5}>
          <Body bold color={colors.stateGreen}>
            {formatPrice(shipment.priceInfo.totalPrice)}
          </Body>
          {' refund approved'}
        </Body>
      )}
      {corePrice > 0 && (
        <TouchableOpacity accessibilityRole="button" onPress={onDepositPress} style={styles.deposit}>
          <Body italic color={colors.gray5}>
            {formatPrice(corePrice)} refundable core deposit included
          </Body>
          <SharedIcon icon={KVIconList.informationIos} size={12} color={colors.black} />
        </TouchableOpacity>
      )}
      {isShipToHome && !!shipment.shipmentMethod && <Body>Shipping Method: {shipment.shipmentMethod}</Body>}
      {isShipToHome && !!estimate && <Body>Est. Delivery: {estimate}</Body>}
      {!isReturn && isStoreLoading && <SkeletonLines count={2} gap={4} />}
      {!isShipToHome && !isReturn && store && (
        <>
          <Body capitalize color={colors.gray5}>
            {store.address1?.toLowerCase()}
          </Body>
          {!!store.messageToDisplay && <Body color={colors.gray5}>{store.messageToDisplay}</Body>}
        </>
      )}
    </>
  );
}

/**
 * The minimum height keeps the small line easy to press.
 */
const styles = StyleSheet.create({
  deposit: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
});
