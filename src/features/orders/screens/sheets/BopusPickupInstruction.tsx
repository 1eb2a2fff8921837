/*
 * Fills an OrderSheet with the pick-up instructions and a barcode. Nothing is loaded here: the
 * barcode text comes from the route parameters, so whoever opens this route must pass it.
 * KVBarcode raises the screen brightness while the sheet has the focus.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body } from '@/components/kv-mobile-components/typography';
import { PickUpDocuments } from '@/features/checkout/components/order-sheets/PickUpDocuments';
import type { RootRoutes } from '@/navigation/routes';
import { KVBarcode } from './KVBarcode';
import { OrderSheet } from './OrderSheet';

/** The instructions for picking up an order, with the barcode that the store scans. */
export const BopusPickupInstruction = ({ route }: StackScreenProps<RootRoutes, 'BopusPickupInstruction'>) => (
  <OrderSheet title="Pick Up Instructions">
    <View style={styles.picture}>
      <PickUpDocuments />
    </View>
    <Body bold>Bring your confirmation email, ID, and credit card to pick up your order.</Body>
    <Body>Only the person whose name is on the order may retrieve the items.</Body>
    <View style={styles.divider} />
    <KVBarcode value={route.params.barcodeText} height={87} />
  </OrderSheet>
);

/**
 * This divider has no negative margin, so it ends at the sheet's padding, unlike the full-width
 * one below the title in OrderSheet.
 */
const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    paddingVertical: 16,
    borderWidth: 1,
    borderColor: colors.gray2,
    borderRadius: 8,
    backgroundColor: colors.gray1,
  },
  divider: { height: 1, backgroundColor: colors.gray2 },
});
