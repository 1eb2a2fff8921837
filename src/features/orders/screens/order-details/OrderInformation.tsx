/*
 * Lists the addresses of an order and then its payments under one heading. Each part is left out
 * if it has no data, and the whole section goes if nothing remains. `isFinished` is just passed on
 * to the payment cells.
 */
import { StyleSheet, View } from 'react-native';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { formattedPhoneNumber } from '@/core/formatters';
import type { OrderAddress } from '@/features/cart/state/cartRecords';
import type { OrderPayment } from '../../state/orderRecords';
import { PaymentInformationCell } from './PaymentInformationCell';

interface AddressInformationProps {
  type: 'shipping' | 'billing';
  address: OrderAddress;
}

/**
 * Skips missing and empty words, so no double spaces appear: 'Ann', undefined and 'Lee' give 'Ann
 * Lee'.
 */
const joinWords = (...words: (string | undefined)[]) => words.filter(Boolean).join(' ');

/**
 * The type changes nothing but the heading. The comma after the city comes from the template, not
 * from `joinWords`: 'Akron', 'OH' and '44301' give 'Akron, OH 44301'.
 */
const AddressInformation = ({ type, address }: AddressInformationProps) => (
  <View>
    <Title role="heading">{type === 'shipping' ? 'Shipping Address' : 'Billing Address'}</Title>
    <Body capitalize>{joinWords(address.firstName, address.lastName)}</Body>
    <Body capitalize>{joinWords(address.address1, address.address2)}</Body>
    <Body capitalize>{`${address.city ?? ''}, ${joinWords(address.state, address.postalCode)}`}</Body>
    <Title role="heading" style={styles.phone}>
      Phone Number
    </Title>
    <Body>{formattedPhoneNumber(address.phoneNumber)}</Body>
  </View>
);

interface OrderInformationProps {
  hideShippingAddress: boolean;
  paymentsInformation?: OrderPayment[];
  /** Nothing of the order is left to ship. */
  isFinished?: boolean;
  shippingAddress?: OrderAddress;
  billingAddress?: OrderAddress;
}

/** The addresses and the payments of an order. */
export function OrderInformation({
  hideShippingAddress,
  paymentsInformation: payments = [],
  isFinished,
  shippingAddress,
  billingAddress,
}: OrderInformationProps) {
  // An address without a first name counts as missing. The `!!` turns the name into a boolean, so
  // an empty string can't end up as bare text inside a `View`.
  const hasShipping = !hideShippingAddress && !!shippingAddress?.firstName;
  const hasBilling = !!billingAddress?.firstName;
  // Keeps the heading from standing alone. It has to use the same conditions as the parts below.
  if (!hasShipping && !hasBilling && payments.length === 0) return null;
  return (
    <View style={styles.section}>
      <Title size={3} role="heading">
        Order Information
      </Title>
      {hasShipping && <AddressInformation type="shipping" address={shippingAddress} />}
      {hasBilling && <AddressInformation type="billing" address={billingAddress} />}
      {payments.map((payment, index) => (
        // The key has the index, because some payments have no token.
        <PaymentInformationCell
          key={`${payment.paymentRefToken} ${index}`}
          payment={payment}
          isFinished={isFinished}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16 },
  phone: { marginTop: 8 },
});
