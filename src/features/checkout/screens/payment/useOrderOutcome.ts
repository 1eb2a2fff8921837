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
/** The placed order may differ from the one shown, so there is no confirmation. */
const ALREADY_PLACED =
  'This order was placed already, maybe on another phone. Please look for our email about it.';

/**
 * Finds out whether the order was placed, and tells the customer. `finish` confirms an order that this phone has
 * placed.
 */
export function useOrderOutcome(
  { checkout, setCheckout }: Pick<ReturnType<typeof useOpenOrder>, 'checkout' | 'setCheckout'>,
  finish: (order: CheckoutSummary, placed: PlacedOrder) => Promise<never>,
) {
  const navigation = useNavigation();

  /** A customer who leaves the checkout while the order is pending might order again, so the outcome is shown later. */
  const followUp = useEffectEvent(async () => {
    if (checkout && (await getIfPending(checkout)))
      await showPendingOrderOutcome((placed) => void finish(checkout, placed));
  });
  useEffect(() => () => void followUp(), []);

  /**
   * Resolves to the order if it is still open. If not, the customer has been told why. Even after a `refusal`, an
   * earlier attempt may have placed the order.
   */
  return async function readOpenOrder(
    order: CheckoutSummary,
    refusal?: string | null,
  ): Promise<CheckoutSummary | void> {
    const pending = await getIfPending(order);
    const { outcome, checkoutSummary, placed } = await getOrderOutcome(pending ?? getReference(order));
    if (pending && placed) return finish(order, placed);
    const reason = refusal ?? (pending && OUTCOME_UNKNOWN);
    if (reason && !placed && outcome !== 'open') {
      showImportantAlert('Kestrova', reason);
      // Nothing is left to pay here. When this screen closes, `followUp` keeps checking the outcome.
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
