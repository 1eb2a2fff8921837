import { getGooglePayComplexOrdersEnabled, getPayPalEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import {
  type CheckoutSummary,
  ExpressPayments,
  type PaymentOptions,
} from '@/features/checkout/state/checkoutRecords';
import { useGooglePayEnabled } from '@/features/checkout/state/useGooglePayEnabled';

/** The wallets that can pay for the order as it is now. One that has approved it in the cart stays, and is the only one. */
export function useOfferedWallets(
  checkout?: CheckoutSummary,
  paymentOptions?: PaymentOptions,
  expressPaymentType?: ExpressPayments,
): readonly ExpressPayments[] {
  const isPayPalEnabled = useAppSelector(getPayPalEnabled) && paymentOptions?.isPaypalEnabled;
  const areComplexOrdersAllowed = useAppSelector(getGooglePayComplexOrdersEnabled);
  const isGooglePayEnabled = useGooglePayEnabled(checkout) && areComplexOrdersAllowed;
  if (expressPaymentType) return [expressPaymentType];
  return [
    ...(isPayPalEnabled ? [ExpressPayments.PayPal] : []),
    ...(isGooglePayEnabled ? [ExpressPayments.GooglePay] : []),
  ];
}
