/*
 * Decides whether Google Pay can be offered, from three configuration flags, the wallet's own
 * answer and the contents of the cart or order. The wallet is asked after rendering, so the hook
 * returns false at first and may turn true later.
 */
import { useEffect, useState } from 'react';
import {
  getGooglePayComplexOrdersEnabled,
  getGooglePayEnabled,
  getGooglepaySDDEnabled,
} from '@/core/configuration/globalConfig';
import { useAppSelector } from '@/core/store/hooks';
import { type FullCartData, getAllLines } from '@/features/cart/state/cartRecords';
import { FulfillmentMethod } from '@/features/fulfillment/state/fulfillmentRecords';
import GooglePayBridge from '../api/googlePay';
import type { CheckoutSummary } from './checkoutRecords';

export const hasSDD = (cart: Pick<FullCartData, 'products'>): boolean =>
  getAllLines(cart).some(
    ({ selectedMethod }) => selectedMethod?.fulfillmentTypeId === FulfillmentMethod.SAMEDAY,
  );

/** Whether Google Pay can pay for the cart, or for the order that has come of it. */
export function useGooglePayEnabled(order?: FullCartData | CheckoutSummary | null): boolean {
  const isEnabled = useAppSelector(getGooglePayEnabled);
  const isSameDayAllowed = useAppSelector(getGooglepaySDDEnabled);
  const areComplexOrdersAllowed = useAppSelector(getGooglePayComplexOrdersEnabled);
  const [isWalletReady, setIsWalletReady] = useState(false);
  useEffect(() => {
    // The wallet isn't asked while the feature is off.
    if (isEnabled) void GooglePayBridge.canMakePayments().then(setIsWalletReady);
  }, [isEnabled]);

  if (!order || !isEnabled || !isWalletReady) return false;
  // Only a cart has products at its top level, which tells the two types apart.
  const isCart = 'products' in order;
  const isSameDay = isCart ? hasSDD(order) : order.isSDD;
  // An order may come in several parts, whatever it looks like.
  const isSimple = isCart && !!order.oneFulfillment;
  // A checkout summary never counts as simple, so it needs the flag for complex orders even with a
  // single shipment.
  return (isSameDayAllowed || !isSameDay) && (areComplexOrdersAllowed || isSimple);
}
