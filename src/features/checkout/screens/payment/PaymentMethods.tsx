import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { getGooglePayComplexOrdersEnabled, getPayPalEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { DashContainer } from '@/features/checkout/components/DashContainer';
import { GooglePayOption, PayPal } from '@/features/checkout/components/payment-options/WalletOptions';
import {
  type CheckoutSummary,
  ExpressPayments,
  type PaymentOptions,
} from '@/features/checkout/state/checkoutRecords';
import type { PaymentMethod } from '@/features/checkout/state/paymentRoutes';
import { useGooglePayEnabled } from '@/features/checkout/state/useGooglePayEnabled';

interface PaymentMethodsProps {
  checkout: CheckoutSummary;
  paymentOptions: PaymentOptions;
  method: PaymentMethod;
  onSelect: (method: PaymentMethod) => void;
  /** The wallet with which the checkout began. */
  expressPaymentType?: ExpressPayments;
  /** The card that was chosen in it. */
  cardLabel?: string;
  /** The card option. */
  children: ReactNode;
}

/** The ways to pay for what gift cards and rewards leave. */
export function PaymentMethods({
  checkout,
  paymentOptions,
  method,
  onSelect,
  expressPaymentType,
  cardLabel,
  children,
}: PaymentMethodsProps) {
  const isPayPalEnabled = useAppSelector(getPayPalEnabled) && paymentOptions.isPaypalEnabled;
  const areComplexOrdersAllowed = useAppSelector(getGooglePayComplexOrdersEnabled);
  const isGooglePayEnabled = useGooglePayEnabled(checkout) && areComplexOrdersAllowed;
  const hasSeveralWallets = isPayPalEnabled && isGooglePayEnabled;

  const { PayPal: payPal, GooglePay: googlePay } = ExpressPayments;
  const hasCard = !!children && expressPaymentType !== googlePay;
  const hasPayPal = isPayPalEnabled && expressPaymentType !== googlePay;
  const hasGooglePay =
    expressPaymentType === googlePay || (isGooglePayEnabled && expressPaymentType !== payPal);

  const optionFor = (wallet: ExpressPayments) => ({
    isSelected: method === wallet,
    onSelect: () => onSelect(wallet),
    disabled: method === 'LOYALTY',
    headerStyle: hasSeveralWallets && expressPaymentType !== wallet && styles.centred,
    style: styles.wallet,
  });

  return (
    <View style={styles.section}>
      <Title size={3} role="heading" style={styles.title}>
        Payment Method
      </Title>
      {hasCard && children}
      {hasCard && (hasPayPal || hasGooglePay) && (
        <DashContainer attributes={{ testID: 'or-container' }}>
          <Subtitle size={2}>or</Subtitle>
        </DashContainer>
      )}
      <View style={styles.wallets}>
        {hasPayPal && <PayPal {...optionFor(payPal)} testID="paypal-radio-button" />}
        {hasGooglePay && <GooglePayOption {...optionFor(googlePay)} cardLabel={cardLabel} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, padding: 16 },
  title: { fontSize: 18, fontWeight: '600' },
  wallets: { flexDirection: 'row', gap: 16 },
  wallet: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
