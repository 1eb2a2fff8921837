/*
 * Shows a receipt from the route parameters alone, in an OrderSheet. A configuration flag selects
 * how the barcode value is built, and hideBarcode decides whether it's shown. The message above it
 * depends on the same parameters, so the text doesn't mention a barcode that is hidden.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { getBarcodeWithOrderIdEnabled } from '@/core/configuration/globalConfig';
import { TERMS_AND_CONDITIONS_URL } from '@/core/constants';
import { formatDay } from '@/core/days';
import { parseOrderIdToBarcode, parseTransactionInfoToBarcode } from '../../state/barcodes';
import { useAppSelector } from '@/core/store/hooks';
import type { RootRoutes } from '@/navigation/routes';
import { KVBarcode } from './KVBarcode';
import { OrderSheet } from './OrderSheet';

function getMessage(isReturn: boolean, hideBarcode: boolean) {
  // A return comes first: its message is the same whether or not the barcode is hidden.
  if (isReturn) return 'Return complete. Your refund or exchange has been processed.';
  return hideBarcode
    ? 'Need to make a return? Bring this receipt to any Kestrova location to process your return.'
    : 'Need to make a return? Just show this barcode at any Kestrova location to process your return.';
}

/** The receipt of a purchase or a return, with the barcode that a store needs for a return. */
export function ReceiptBarcode({ route, navigation }: StackScreenProps<RootRoutes, 'ReceiptBarcode'>) {
  const { barcodeData, hideBarcode } = route.params;
  const { orderId, storeNumber, transactionNumber, transactionDate, isReturn } = barcodeData;
  // Also selects the caption: the plain order ID when the barcode is built from it, otherwise the
  // barcode value itself.
  const usesOrderId = useAppSelector(getBarcodeWithOrderIdEnabled);
  // Computed even when hideBarcode is set, so the chosen parser runs for every receipt.
  const value = usesOrderId
    ? parseOrderIdToBarcode(orderId)
    : parseTransactionInfoToBarcode({ storeNumber, transactionId: transactionNumber, date: transactionDate });

  // The fragment adds no view, so the barcode and its caption get the sheet's usual gap. The
  // caption is hidden from screen readers.
  return (
    <OrderSheet title="Receipt">
      <Body>{getMessage(isReturn, hideBarcode)}</Body>
      {!hideBarcode && (
        <>
          <KVBarcode value={value} height={76} />
          <Caption aria-hidden style={styles.centred}>
            {usesOrderId ? orderId : value}
          </Caption>
        </>
      )}
      <Body>Store Number: {storeNumber}</Body>
      <Body>Transaction Number: {transactionNumber}</Body>
      <Body>Transaction Date: {formatDay(transactionDate, 'MM/DD/YY')}</Body>
      <TouchableOpacity
        accessibilityRole="link"
        onPress={() => openInAppBrowser({ url: TERMS_AND_CONDITIONS_URL, navigation })}
        style={styles.link}
      >
        <Body underline>{'Terms & Conditions'}</Body>
      </TouchableOpacity>
    </OrderSheet>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44 },
});
