import { useState } from 'react';
import { getGooglePayComplexOrdersEnabled, getPayPalEnabled } from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { type CheckoutSummary, ExpressPayments, type PaymentOptions } from '../../state/checkoutRecords';
import type { PaymentMethod } from '../../state/checkoutRoutes';
import { useGooglePayEnabled } from '../../state/useWalletsEnabled';

/** A wallet that has approved the payment in the cart is the only one offered. */
function useOfferedWallets(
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

/** The selected payment method, unless the order has changed and no longer allows it. */
export function usePaymentMethod(
  checkout?: CheckoutSummary,
  paymentOptions?: PaymentOptions,
  expressPaymentType?: ExpressPayments,
) {
  const wallets = useOfferedWallets(checkout, paymentOptions, expressPaymentType);
  const [chosenMethod, setMethod] = useState<PaymentMethod>(expressPaymentType ?? 'CREDIT_CARD');
  const isPaidByBalances =
    checkout?.summary.total === 0 && (!!checkout.loyaltyCard || checkout.giftCards.length > 0);
  const availableMethod = wallets.find((wallet) => wallet === chosenMethod) ?? 'CREDIT_CARD';
  const method: PaymentMethod = isPaidByBalances ? 'LOYALTY' : availableMethod;
  return { method, setMethod, wallets };
}
