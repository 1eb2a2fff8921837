import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { getBraintreePayPalEnabled } from '@/core/configuration/globalConfig';
import { getMonetateBraintree } from '@/core/configuration/monetateFlags';
import { formatPrice } from '@/core/formatters';
import { useAppSelector } from '@/core/store/hooks';
import { ApplePayIcon } from '@/features/checkout/components/payment-marks/ApplePayIcon';
import {
  AmexIcon,
  DefaultCardIcon,
  DiscoverIcon,
  MastercardIcon,
  VisaIcon,
} from '@/features/checkout/components/payment-marks/cardIcons';
import { GiftCardIcon } from '@/features/checkout/components/payment-marks/GiftCardIcon';
import { GooglePayIcon } from '@/features/checkout/components/payment-marks/GooglePayIcon';
import { KvRewardsIcon } from '@/features/checkout/components/payment-marks/KvRewardsIcon';
import { PaypalIcon } from '@/features/checkout/components/payment-marks/PayPalLogo';
import type { OrderPayment } from '../../state/orderRecords';

const cardMarks = new Map<string | undefined, ReactElement>([
  ['VISA', <VisaIcon key="mark" />],
  ['AMERICANEXPRESS', <AmexIcon key="mark" />],
  ['MASTERCARD', <MastercardIcon key="mark" />],
  ['DISCOVER', <DiscoverIcon key="mark" />],
  ['GOOGLEPAY', <GooglePayIcon key="mark" />],
  ['APPLEPAY', <ApplePayIcon key="mark" />],
]);

const WHEN_SHIPPED = 'will be charged when the order ships.';
const notes = new Map<string | undefined, string>([
  ['LOYALTYCARD', 'Rewards will be redeemed when the order ships'],
  ['GIFTCERTIFICATE', WHEN_SHIPPED],
  ['STORECREDIT', WHEN_SHIPPED],
]);

function getMark({ paymentType, paymentMethod }: OrderPayment): ReactElement {
  if (paymentType === 'CREDITCARD') return cardMarks.get(paymentMethod) ?? <DefaultCardIcon />;
  if (paymentType === 'LOYALTYCARD') return <KvRewardsIcon />;
  if (paymentType === 'GIFTCERTIFICATE' || paymentType === 'STORECREDIT') return <GiftCardIcon />;
  return <PaypalIcon />;
}

interface PaymentInformationCellProps {
  payment: OrderPayment;
  /** Nothing of the order is left to ship, and so nothing left to charge. */
  isOver?: boolean;
}

/** One way in which the order was paid. */
export function PaymentInformationCell({ payment, isOver = false }: PaymentInformationCellProps) {
  const isBraintreeOn = useAppSelector((state) =>
    Boolean(getBraintreePayPalEnabled(state) || getMonetateBraintree(state)),
  );
  const { paymentMethod = '', paymentType, maskedAccountNumber, appliedAmount } = payment;
  const hidesAccount =
    ['GOOGLEPAY', 'APPLEPAY'].includes(paymentMethod) || (paymentMethod === 'PAYPAL' && isBraintreeOn);
  const note = notes.get(paymentType);
  return (
    <View style={styles.payment}>
      <View style={styles.mark}>{getMark(payment)}</View>
      <View style={styles.lines}>
        {!hidesAccount && !!maskedAccountNumber && <Body>{maskedAccountNumber}</Body>}
        {!!note && (
          <Caption>
            <Caption bold>{formatPrice(appliedAmount)}</Caption> {!isOver && note}
          </Caption>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  payment: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: colors.gray2,
  },
  mark: { alignItems: 'center', justifyContent: 'center', width: 40, height: 24 },
  lines: { flex: 1 },
});
