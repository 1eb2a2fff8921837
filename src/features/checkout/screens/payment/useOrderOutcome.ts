import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { showAlert, showImportantAlert } from '@/platform/alert';
import { getOrderOutcome, type PlacedOrder } from '../../api/getOrderOutcome';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { getReference, getIfPending } from '../../state/pendingOrder';
import { showPurchaseFailure } from './showPurchaseFailure';
import { OUTCOME_UNKNOWN, showPendingOrderOutcome } from './showPendingOrderOutcome';
import { CART_IS_EMPTY } from './useLoadWithRetry';
import type { useOpenOrder } from './useOpenOrder';

export const TRY_LATER = 'Something went wrong, please try again later';
/** What it held, and where it went, may not be what was shown here. */
const ALREADY_PLACED =
  'This order was placed already, maybe on another phone. Please look for our email about it.';

/** Finds out what has become of the order, and tells the customer. `finish` thanks for one that this phone has placed. */
export function useOrderOutcome(
  { checkout, setCheckout }: Pick<ReturnType<typeof useOpenOrder>, 'checkout' | 'setCheckout'>,
  finish: (order: CheckoutSummary, placed: PlacedOrder) => Promise<never>,
) {
  const navigation = useNavigation();

  /** Whoever leaves without knowing would find an empty cart, and might buy it all again. */
  const followUp = useEffectEvent(async () => {
    if (checkout && (await getIfPending(checkout)))
      await showPendingOrderOutcome((placed) => void finish(checkout, placed));
  });
  useEffect(() => () => void followUp(), []);

  /**
   * The order as it is now, if it is still to be placed. Otherwise the customer has learnt what has become of it, or why
   * it was refused. An earlier press may have placed it since.
   */
  return async function readOpenOrder(
    order: CheckoutSummary,
    refusal?: string | null,
  ): Promise<CheckoutSummary | void> {
    const sent = await getIfPending(order);
    const { outcome, checkoutSummary, placed } = await getOrderOutcome(sent ?? getReference(order));
    if (sent && placed) return finish(order, placed);
    const reason = refusal ?? (sent && OUTCOME_UNKNOWN);
    if (reason && !placed && outcome !== 'open') {
      showImportantAlert('Kestrova', reason);
      // Here is nothing left to pay. Whoever leaves is told once somebody knows.
      return outcome === 'gone' ? navigation.navigate('Cart') : undefined;
    }
    if (outcome === 'unknown') return showAlert('Kestrova', TRY_LATER);
    if (placed || !checkoutSummary) {
      showPurchaseFailure(placed ? ALREADY_PLACED : CART_IS_EMPTY);
      return navigation.navigate('Cart');
    }
    setCheckout(checkoutSummary);
    return checkoutSummary;
  };
}
