import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { showAlert } from '@/platform/alert';
import { findOutAboutOrder } from '../../api/findOutAboutOrder';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { forgetSentOrder, getReference, recallAsSent } from '../../state/sentOrder';
import { refuse } from './refuse';
import { NOBODY_KNOWS, tellAboutSentOrder } from './tellAboutSentOrder';
import { NOTHING_LEFT } from './useInsist';
import type { useOpenOrder } from './useOpenOrder';

export const TRY_LATER = 'Something went wrong, please try again later';
/** What it held, and where it went, may not be what was shown here. */
const PLACED_ELSEWHERE =
  'This order was placed already, maybe on another phone. Please look for our email about it.';

/**
 * Finds out what has become of the order, and tells the customer. `finish` thanks for one that this phone has placed: a
 * wallet's is confirmed to its owner, whoever's bill is shown by now.
 */
export function useOrderFate(
  { checkout, setCheckout }: Pick<ReturnType<typeof useOpenOrder>, 'checkout' | 'setCheckout'>,
  finish: (order: CheckoutSummary, email?: string) => Promise<never>,
) {
  const navigation = useNavigation();

  /** Whoever leaves without knowing would find an empty cart, and might buy it all again. */
  const followUp = useEffectEvent(async () => {
    if (checkout && (await recallAsSent(checkout)))
      await tellAboutSentOrder((email) => void finish(checkout, email));
  });
  useEffect(() => () => void followUp(), []);

  /**
   * The order as it is now, if it is still to be placed. Otherwise the customer has learnt what has become of it. One that
   * `wasRefused` may have been placed by an earlier press, which arrived late.
   */
  return async function readOpenOrder(
    order: CheckoutSummary,
    wasRefused = false,
  ): Promise<CheckoutSummary | void> {
    const sent = await recallAsSent(order);
    const { outcome, checkoutSummary } = await findOutAboutOrder(sent ?? getReference(order));
    if (sent && outcome === 'placed') return finish(order, sent.email);
    if (wasRefused) await forgetSentOrder();
    // With a button, as it must be heard even by somebody who has been signed out meanwhile.
    else if (sent && outcome !== 'open') return showAlert('Kestrova', NOBODY_KNOWS, [{ text: 'OK' }]);
    if (outcome === 'unknown') return showAlert('Kestrova', TRY_LATER);
    if (outcome === 'placed' || !checkoutSummary) {
      refuse(outcome === 'placed' ? PLACED_ELSEWHERE : NOTHING_LEFT);
      return navigation.navigate('Cart');
    }
    setCheckout(checkoutSummary);
    return checkoutSummary;
  };
}
