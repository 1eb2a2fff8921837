/*
 * Shows the part of the order that is shipped: the address, a note about same-day delivery and one
 * block for each shipment. It holds no state of its own. The data comes from the checkout and the
 * order hook, and the change buttons open the sheets that OrderSheets provides through the shared
 * ref. A non-empty shippingError shows the alert, marks the address card and usually disables the
 * shipment blocks.
 */
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, LinkButton, SharedIcon } from '@/components/kv-mobile-components';
import { AlertNotification } from '@/components/kv-mobile-components/errors/AlertNotification';
import { Caption } from '@/components/kv-mobile-components/typography';
import { DividedSection, SectionTitle } from '../../components/DividedSection';
import { DeliveryAddressCard } from '../../components/order-blocks/DeliveryAddressCard';
import { DeliveryIcon } from '../../components/order-blocks/icons';
import { SddTextUpdate } from '../../components/order-blocks/SddTextUpdate';
import { ShippingBlock } from '../../components/order-blocks/ShippingBlock';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import type { OrderSheetsHandle } from './OrderSheets';
import type { useOpenOrder } from './useOpenOrder';

/**
 * The props of SddTextUpdate are taken over whole and passed on unchanged. The checkbox value
 * lives in Payment, because the purchase needs it too.
 */
interface DeliverySectionProps extends ComponentProps<typeof SddTextUpdate> {
  checkout: CheckoutSummary;
  order: ReturnType<typeof useOpenOrder>;
  sheets: RefObject<OrderSheetsHandle | null>;
  /** With Google Pay, another shipping method may solve a shipping error. So the methods stay selectable. */
  isExpressGooglePay: boolean;
}

/**
 * Gives the text of the note, or an empty string, which hides the whole row.
 */
const getSameDayNote = ({
  shippingOptions,
  isSameDayNoLongerAvailable,
}: Pick<DeliverySectionProps['order'], 'shippingOptions' | 'isSameDayNoLongerAvailable'>) => {
  // The offer comes first, so it wins if both conditions hold. With sddAvailableForOrder true and
  // sddSelected false the customer reads that same-day delivery is available; once it is selected,
  // this check fails and only the flag below can still give a note. Options that haven't been
  // loaded also fall through to that flag.
  if (shippingOptions?.sddAvailableForOrder && !shippingOptions.sddSelected)
    return 'Same Day Delivery is available at this address';
  return isSameDayNoLongerAvailable ? 'Same Day Delivery is not available at this address' : '';
};

/** The order's shipments, with their address and shipping methods. */
export function DeliverySection({
  checkout: { sth },
  order,
  sheets,
  isExpressGooglePay,
  ...textUpdates
}: DeliverySectionProps) {
  const navigation = useNavigation();
  const { shippingOptions, shippingError } = order;
  const note = getSameDayNote(order);
  // An order without shipped goods has no sth, and the section then disappears. The return has to
  // stay below useNavigation, since hooks must run in the same order on every render.
  if (!sth) return null;
  // An empty shippingError means that there is no error. With an error text, the shipment blocks
  // get disabled = true && !isExpressGooglePay: true for a card payment, false for express Google
  // Pay.
  return (
    <DividedSection>
      <View style={styles.section}>
        <View style={styles.row}>
          <View style={styles.icon}>
            <DeliveryIcon />
          </View>
          <SectionTitle>Delivery</SectionTitle>
        </View>
        <AlertNotification visible={shippingError !== ''} message={shippingError}>
          <LinkButton title="View Cart" onPress={() => navigation.navigate('Cart')} />
        </AlertNotification>
        <DeliveryAddressCard
          addressType="STH"
          address={sth.shippingAddress}
          withBackground
          error={shippingError !== ''}
          onChangePress={() => sheets.current?.openShippingAddress()}
        />
        {!!note && (
          <View style={styles.row}>
            <View aria-hidden>
              <SharedIcon icon={KVIconList.mfInfo} size={16} color={colors.black} />
            </View>
            <Caption>{note}</Caption>
          </View>
        )}
        <View style={styles.shipments}>
          {sth.groups.map((group, index) => (
            <ShippingBlock
              // The shipment's id can't be the key: it changes with the shipping method, and "Change" would lose the
              // focus.
              key={index}
              {...group}
              shippingGroupIndex={index}
              showProp65={sth.shippingAddress.state === 'CA'}
              disabled={shippingError !== '' && !isExpressGooglePay}
              onChangePress={() => sheets.current?.openDeliveryOptions()}
            />
          ))}
        </View>
        {shippingOptions?.sddSelected && <SddTextUpdate {...textUpdates} />}
      </View>
    </DividedSection>
  );
}

const styles = StyleSheet.create({
  // As wide as the icon of the pickup section.
  icon: { alignItems: 'center', width: 24 },
  section: { gap: 12, padding: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shipments: { gap: 24, padding: 12, borderWidth: 1, borderRadius: 8, borderColor: colors.gray2 },
});
