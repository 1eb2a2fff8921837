import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { showAlert, showImportantAlert } from '@/platform/alert';
import { getOrderOutcome, type PlacedOrder } from '../../api/getOrderOutcome';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { getReference, getIfPending } from '../../state/pendingOrder';
import { refuse } from './refuse';
import { NOBODY_KNOWS, tellAboutPendingOrder } from './tellAboutPendingOrder';
import { NOTHING_LEFT } from './useInsist';
import type { useOpenOrder } from './useOpenOrder';

export const TRY_LATER = 'Something went wrong, please try again later';
/** What it held, and where it went, may not be what was shown here. */
const PLACED_ELSEWHERE =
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
      await tellAboutPendingOrder((placed) => void finish(checkout, placed));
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
    const reason = refusal ?? (sent && NOBODY_KNOWS);
    if (reason && !placed && outcome !== 'open') {
      showImportantAlert('Kestrova', reason);
      // Here is nothing left to pay. Whoever leaves is told once somebody knows.
      return outcome === 'gone' ? navigation.navigate('Cart') : undefined;
    }
    if (outcome === 'unknown') return showAlert('Kestrova', TRY_LATER);
    if (placed || !checkoutSummary) {
      refuse(placed ? PLACED_ELSEWHERE : NOTHING_LEFT);
      return navigation.navigate('Cart');
    }
    setCheckout(checkoutSummary);
    return checkoutSummary;
  };
}
