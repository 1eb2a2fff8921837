/*
 * Lists the ways to pay: the card option passed as children, then the wallets that the order
 * allows. The selection belongs to the parent, so a press only reports through onSelect and the
 * new method comes back as a prop.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { DashContainer } from '../../components/DashContainer';
import { SectionTitle } from '../../components/DividedSection';
import { GooglePayOption, PayPal } from '../../components/payment-options/WalletOptions';
import { ExpressPayments } from '../../state/checkoutRecords';
import type { PaymentMethod } from '../../state/checkoutRoutes';

interface PaymentMethodsProps {
  wallets: readonly ExpressPayments[];
  method: PaymentMethod;
  onSelect: (method: PaymentMethod) => void;
  /** The card that was chosen in Google Pay. */
  cardLabel?: string;
  /** The credit card option, if cards are accepted. */
  children: ReactNode;
}

/** The payment methods for the amount that gift cards and rewards don't cover. */
export function PaymentMethods({ wallets, method, onSelect, cardLabel, children }: PaymentMethodsProps) {
  const { PayPal: payPal, GooglePay: googlePay } = ExpressPayments;

  // A wallet's value is compared with the method and passed to onSelect as it is, so each wallet
  // value must also be a valid PaymentMethod. With LOYALTY both wallets are disabled. Headers are
  // centred only if two wallets share the row; with one, headerStyle is false and adds nothing.
  const optionFor = (wallet: ExpressPayments) => ({
    isSelected: method === wallet,
    onSelect: () => onSelect(wallet),
    disabled: method === 'LOYALTY',
    headerStyle: wallets.length > 1 && styles.centred,
    style: styles.wallet,
  });

  // The "or" needs something on both sides. Payment passes false as children when no card can be
  // used, and the divider is then left out.
  return (
    <View style={styles.section}>
      <SectionTitle>Payment Method</SectionTitle>
      {children}
      {!!children && wallets.length > 0 && (
        <DashContainer attributes={{ testID: 'or-container' }}>
          <Subtitle size={2}>or</Subtitle>
        </DashContainer>
      )}
      <View style={styles.wallets}>
        {wallets.includes(payPal) && <PayPal {...optionFor(payPal)} testID="paypal-radio-button" />}
        {wallets.includes(googlePay) && <GooglePayOption {...optionFor(googlePay)} cardLabel={cardLabel} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16 },
  wallets: { flexDirection: 'row', gap: 16 },
  wallet: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
