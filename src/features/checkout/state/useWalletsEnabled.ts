import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import {
  getGooglePayComplexOrdersEnabled,
  getGooglePayEnabled,
  getGooglepaySDDEnabled,
  getPayPalEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { type FullCartData, getAllLines } from '@/features/cart/state/cartRecords';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import { getPaymentOptions } from '../api/checkoutApi';
import GooglePayBridge from '../api/googlePay';
import type { CheckoutSummary } from './checkoutRecords';

export const hasSDD = (cart: Pick<FullCartData, 'products'>): boolean =>
  getAllLines(cart).some(
    ({ selectedMethod }) => selectedMethod?.fulfillmentTypeId === FulfillmentMethod.SAMEDAY,
  );

/** Whether Google Pay can pay for the cart or the open order. */
export function useGooglePayEnabled(order?: FullCartData | CheckoutSummary | null): boolean {
  const isEnabled = useAppSelector(getGooglePayEnabled);
  const isSameDayAllowed = useAppSelector(getGooglepaySDDEnabled);
  const areComplexOrdersAllowed = useAppSelector(getGooglePayComplexOrdersEnabled);
  const wallet = useFetch({ queryFn: GooglePayBridge.canMakePayments, enabled: !!isEnabled });

  if (!order || !isEnabled || !wallet.data) return false;
  const isCart = 'products' in order;
  const isSameDay = isCart ? hasSDD(order) : order.isSDD;
  // An open order may have several shipments, so it never counts as simple.
  const isSimple = isCart && !!order.oneFulfillment;
  return (isSameDayAllowed || !isSameDay) && (areComplexOrdersAllowed || isSimple);
}

/**
 * Whether PayPal is switched on in the app and accepted by the back end. Undefined while the payment options are
 * loading.
 */
export function usePayPalEnabled(): boolean | undefined {
  const isEnabled = useAppSelector(getPayPalEnabled) ?? false;
  const { data } = useFetch({ queryFn: getPaymentOptions, enabled: isEnabled });
  return isEnabled && data?.isPaypalEnabled;
}
