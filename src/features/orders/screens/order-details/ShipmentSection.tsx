/*
 * Lays out one shipment: a title, the order number or store, the total, then a receipt button and
 * a status indicator where they apply, and the parts. The order and the store come in as props and
 * a cancellation goes out through `onCancel`; the section itself opens the barcode screens, the
 * core deposit screen and the tracking page. The status is parsed once, and both the indicator and
 * the review buttons depend on it.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { colors } from '@/components/kv-mobile-components';
import { Body, Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { getBarcodeWithOrderIdEnabled } from '@/core/configuration/globalConfig';
import { formatPrice } from '@/core/formatters';
import { useAppSelector } from '@/core/store/hooks';
import { OrderCategory } from '@/features/fulfillment/state/fulfillmentRecords';
import type { StoreDetails } from '@/features/stores/api/wire';
import { getPhoneNumber } from '@/features/stores/components/storeActions';
import { showAlert } from '@/platform/alert';
import { openUrl } from '@/platform/links';
import {
  isStorePurchaseWithReceipt,
  parseOrderIdToBarcode,
  parseTransactionInfoToBarcode,
} from '../../state/barcodes';
import { isDateMoreThan90DaysAgo } from '../../state/orderDates';
import type { OrderDetails, ShipmentGroup } from '../../state/orderRecords';
import type { ReceiptData } from '../../state/orderRoutes';
import { getOrderTitle, getSimpleOrderStatus, parseStatusDescription } from '../../state/orderStatus';
import { IndicatorFooterButton } from './IndicatorFooterButton';
import { IndicatorReceiptIcon } from './indicatorIcons';
import { SkeletonLines } from './SkeletonLines';
import { OrderStatusIndicator } from './OrderStatusIndicator';
import { ShipmentParts } from './ShipmentParts';

/** The store of an in-store purchase. */
function StoreLines({ store: { address1, city, state, zip, phoneNumber } }: { store: StoreDetails }) {
  // Street and city are lowercased so that `capitalize` can turn 'MAIN ST' into 'Main St'. The
  // state is kept out of this, so 'TX' stays in capitals.
  const phone = getPhoneNumber(phoneNumber);
  return (
    <>
      <Body capitalize>{address1?.toLowerCase()}</Body>
      <Body>
        <Body capitalize>{city?.toLowerCase()}</Body>
        {`, ${state ?? ''} ${zip ?? ''}`}
      </Body>
      {!!phone && <Body>{phone}</Body>}
    </>
  );
}

/** The address is data of the back end, so only web pages may be opened. */
function trackItems(address = '') {
  if (/^https?:\/\//i.test(address)) openUrl(address).catch((error: unknown) => notifyAboutError(error));
  else showAlert('Kestrova', 'Order is not ready yet to be tracked.');
}

interface ShipmentSectionProps {
  shipment: ShipmentGroup;
  order: OrderDetails;
  /** The store of the pickup or the purchase. */
  store?: StoreDetails;
  /** Shows a placeholder for the store. */
  isStoreLoading: boolean;
  /**
   * Takes no arguments, so the caller has to bind the shipment that is meant.
   */
  onCancel: () => void;
}

/** A shipment of an order, with its status and its parts. */
export function ShipmentSection({ shipment, order, store, isStoreLoading, onCancel }: ShipmentSectionProps) {
  const navigation = useNavigation();
  const usesOrderId = useAppSelector(getBarcodeWithOrderIdEnabled);
  const { orderId, orderType, storeNumber, transactionDate } = order;
  // Receipts and barcodes need a string, so an order without a transaction number passes on ''.
  const transactionNumber = order.transactionNumber ?? '';
  const status = parseStatusDescription(shipment, order);
  // An in-store purchase shows its store instead of an order number, and has a status indicator
  // only if it is a return.
  const isFromStore = orderType === OrderCategory.IN_STORE_PURCHASE;

  // The screen opens for old receipts as well, but with `hideBarcode` set after 90 days. The age
  // comes from the passed data, because the status indicator calls this with receipt data of its
  // own.
  const navigateToBarcode = (barcodeData: ReceiptData) =>
    navigation.navigate('ReceiptBarcode', {
      barcodeData,
      hideBarcode: isDateMoreThan90DaysAgo(barcodeData.transactionDate),
    });
  // The configuration decides what the pickup barcode is made from: the order id alone, or the
  // store, the transaction number and the date. The date here is `orderDate`, whereas the receipt
  // uses `transactionDate`.
  const onOpenBopusBarcode = () =>
    navigation.navigate('BopusPickupInstruction', {
      barcodeText: usesOrderId
        ? parseOrderIdToBarcode(orderId)
        : parseTransactionInfoToBarcode({
            storeNumber,
            transactionId: transactionNumber,
            date: order.orderDate,
          }),
    });
  // With 3 items the total line ends in '| 3 items', and with 1 in '| 1 item'. The receipt
  // button's text uses the same 90-day test as `hideBarcode`, so the two must change together. An
  // order without a shipping address counts as not sent to California.
  return (
    <>
      <View style={styles.gap} />
      <View style={styles.section}>
        <View>
          <Title size={3} role="heading">
            {getOrderTitle(orderType, order.orderStatusDescription)}
          </Title>
          {!isFromStore && <Subtitle>Order #{orderId}</Subtitle>}
          {isFromStore && store && <StoreLines store={store} />}
          {isFromStore && isStoreLoading && <SkeletonLines count={3} />}
          <Body>
            {`Total: ${formatPrice(shipment.priceInfo.totalPrice) ?? ''} | ${shipment.itemsCount} item${shipment.itemsCount > 1 ? 's' : ''}`}
          </Body>
        </View>
        {isStorePurchaseWithReceipt(order) && (
          <IndicatorFooterButton
            Icon={<IndicatorReceiptIcon />}
            text={
              isDateMoreThan90DaysAgo(transactionDate)
                ? 'View Return Details'
                : 'View In-Store Receipt Barcode'
            }
            onPress={() =>
              navigateToBarcode({ orderId, storeNumber, transactionDate, transactionNumber, isReturn: false })
            }
          />
        )}
        {(!isFromStore || order.orderStatus === 'RETURN') && (
          <OrderStatusIndicator
            shipmentGroup={shipment}
            orderDetails={order}
            statusDescription={status}
            bopusStoreDetails={store}
            isStoreLoading={isStoreLoading}
            onCancelOrder={onCancel}
            onOpenBarcode={onOpenBopusBarcode}
            onOpenReceiptBarcode={navigateToBarcode}
            onTrackItems={trackItems}
            navigateToCoreDepositDetails={() => navigation.navigate('CoreDepositDetails')}
          />
        )}
        <ShipmentParts
          groups={shipment.products}
          isSentToCalifornia={order.shippingAddress?.state === 'CA'}
          mayBeReviewed={getSimpleOrderStatus(status) === 'ready'}
        />
      </View>
    </>
  );
}

/**
 * The gap is a coloured strip above the section, which sets it apart from whatever comes before.
 */
const styles = StyleSheet.create({
  gap: { height: 8, backgroundColor: colors.gray1 },
  section: { gap: 16, padding: 16 },
});
