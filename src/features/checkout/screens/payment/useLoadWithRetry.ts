import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
import { useIsMounted } from '@/components/kv-mobile-components/hooks/useIsMounted';
import { guardCustomer } from '@/core/session/guardCustomer';
import { showAlert } from '@/platform/alert';

export const CART_IS_EMPTY = 'Your order has changed. There is nothing in your cart any more.';
const RETRY_BUTTONS = [
  { text: 'View Cart', resolveValue: false },
  { text: 'Try Again', resolveValue: true },
];

/**
 * Returns a function that loads data without which nothing can be paid. If `load` resolves to a text, it is an error
 * message: the customer can try again or go back to the cart.
 */
export function useLoadWithRetry() {
  const navigation = useNavigation();
  const [customer] = useState(guardCustomer);
  const isMounted = useIsMounted();

  return async function loadWithRetry<Data>(load: () => Promise<Data | string>): Promise<Data | undefined> {
    const result = await load();
    if (typeof result !== 'string') return result;
    // The customer has left the screen meanwhile.
    if (!isMounted()) return undefined;
    // A retry makes no sense if the cart is empty or the customer has been signed out.
    if (result === CART_IS_EMPTY) showAlert('Kestrova', result);
    else if (!customer.hasChanged() && (await awaitAlert('Kestrova', result, RETRY_BUTTONS)))
      return loadWithRetry(load);
    navigation.navigate('Cart');
    return undefined;
  };
}
