/*
 * Shows one payment as an icon with the masked account and, for rewards, gift cards and store
 * credit, the amount. The type of the payment picks the icon and the note, and the method refines
 * the icon for cards. Settings from the store decide whether a PayPal account is shown.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { getBraintreePayPalEnabled } from '@/core/configuration/globalConfig';
import { getMonetateBraintree } from '@/core/configuration/monetateFlags';
import { formatPrice } from '@/core/formatters';
import { useAppSelector } from '@/core/store/hooks';
import {
  AmexIcon,
  ApplePayIcon,
  DefaultCardIcon,
  DiscoverIcon,
  GiftCardIcon,
  GooglePayIcon,
  KvRewardsIcon,
  MastercardIcon,
  PaypalIcon,
  VisaIcon,
} from '@/features/checkout/components/paymentIcons';
import type { OrderPayment } from '../../state/orderRecords';

/** The name is for screen readers. */
type PaymentIcon = readonly [name: string, icon: ReactElement];

/**
 * The keys must match `paymentMethod` exactly, in upper case and without spaces. Undefined is
 * allowed as a key, so a payment without a method can be looked up and simply finds nothing.
 */
const cardIcons = new Map<string | undefined, PaymentIcon>([
  ['VISA', ['Visa', <VisaIcon key="mark" />]],
  ['AMERICANEXPRESS', ['American Express', <AmexIcon key="mark" />]],
  ['MASTERCARD', ['Mastercard', <MastercardIcon key="mark" />]],
  ['DISCOVER', ['Discover', <DiscoverIcon key="mark" />]],
  ['GOOGLEPAY', ['Google Pay', <GooglePayIcon key="mark" />]],
  ['APPLEPAY', ['Apple Pay', <ApplePayIcon key="mark" />]],
]);

/**
 * Starts in lower case because it continues the sentence that the amount begins.
 */
const WHEN_SHIPPED = 'will be charged when the order ships.';
/**
 * A type that isn't listed, such as 'CREDITCARD', gets no note and therefore shows no amount
 * either.
 */
const notes = new Map<string | undefined, string>([
  ['LOYALTYCARD', 'Rewards will be redeemed when the order ships'],
  ['GIFTCERTIFICATE', WHEN_SHIPPED],
  ['STORECREDIT', WHEN_SHIPPED],
]);

/**
 * The type is checked before the method, so the Google Pay and Apple Pay icons appear only for the
 * type 'CREDITCARD'. A card with an unknown method gets the general icon. A type that matches no
 * check is shown as PayPal, so a new type needs its own line above the last one.
 */
function getPaymentIcon({ paymentType, paymentMethod }: OrderPayment): PaymentIcon {
  if (paymentType === 'CREDITCARD')
    return cardIcons.get(paymentMethod) ?? ['Card', <DefaultCardIcon key="mark" />];
  if (paymentType === 'LOYALTYCARD') return ['Kestrova Rewards', <KvRewardsIcon key="mark" />];
  if (paymentType === 'GIFTCERTIFICATE') return ['Gift Card', <GiftCardIcon key="mark" />];
  if (paymentType === 'STORECREDIT') return ['Merchandise Credit', <GiftCardIcon key="mark" />];
  return ['PayPal', <PaypalIcon key="mark" />];
}

interface PaymentInformationCellProps {
  payment: OrderPayment;
  /** Nothing is left to ship, so nothing is left to charge. */
  isFinished?: boolean;
}

/** One of the payments for an order. */
export function PaymentInformationCell({ payment, isFinished = false }: PaymentInformationCellProps) {
  // One of the two settings is enough. The selector returns a plain boolean, so the cell renders
  // again only when the result flips, not on each change of the state.
  const isBraintreeOn = useAppSelector((state) =>
    Boolean(getBraintreePayPalEnabled(state) || getMonetateBraintree(state)),
  );
  const { paymentMethod = '', paymentType, maskedAccountNumber, appliedAmount } = payment;
  // Google Pay and Apple Pay never show an account. PayPal hides it only while `isBraintreeOn` is
  // true.
  const hidesAccount =
    ['GOOGLEPAY', 'APPLEPAY'].includes(paymentMethod) || (paymentMethod === 'PAYPAL' && isBraintreeOn);
  // Decides whether the amount appears at all. Once the order is finished, the amount stays and
  // just the words about a later charge go.
  const note = notes.get(paymentType);
  const [name, icon] = getPaymentIcon(payment);
  return (
    <View style={styles.payment}>
      <View accessible role="img" aria-label={name} style={styles.mark}>
        {icon}
      </View>
      <View style={styles.lines}>
        {!hidesAccount && !!maskedAccountNumber && <Body>{maskedAccountNumber}</Body>}
        {!!note && (
          <Caption>
            <Caption bold>{formatPrice(appliedAmount)}</Caption> {!isFinished && note}
          </Caption>
        )}
      </View>
    </View>
  );
}

/**
 * The fixed width of the icon's box keeps the texts of several payments aligned.
 */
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
