import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useIsOpen } from '@/components/kv-mobile-components/hooks/useIsOpen';
import { guardCustomer } from '@/core/session/guardCustomer';
import { showAlert } from '@/platform/alert';

export const CART_IS_EMPTY = 'Your order has changed. There is nothing in your cart any more.';
const RETRY_BUTTONS = [
  { text: 'View Cart', resolveValue: false },
  { text: 'Try Again', resolveValue: true },
];

/**
 * Asks until there is an answer, or leads back to the cart. Nobody pays for an order that they can't see. A text in place
 * of the answer says why there is none.
 */
export function useLoadWithRetry() {
  const navigation = useNavigation();
  const [customer] = useState(guardCustomer);
  const isOpen = useIsOpen();

  return async function loadWithRetry<Answer>(
    ask: () => Promise<Answer | string>,
  ): Promise<Answer | undefined> {
    const answer = await ask();
    if (typeof answer !== 'string') return answer;
    // Who went back while it loaded is in the cart, and may have emptied it, or somewhere else by now.
    if (!isOpen()) return undefined;
    // What another phone has ordered can't be had any more, nor what belonged to a customer who has been signed out.
    if (answer === CART_IS_EMPTY) showAlert('Kestrova', answer);
    else if (!customer.hasChanged() && (await awaitAlert('Kestrova', answer, RETRY_BUTTONS)))
      return loadWithRetry(ask);
    navigation.navigate('Cart');
    return undefined;
  };
}
