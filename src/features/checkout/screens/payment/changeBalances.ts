import { getCheckoutSummary } from '../../api/checkoutApi';
import type { deleteGiftCard } from '../../api/paymentAccounts';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { CART_IS_EMPTY } from './useLoadWithRetry';
import type { useOpenOrder } from './useOpenOrder';

const countBalances = (order?: CheckoutSummary) =>
  (order?.giftCards.length ?? 0) + (order?.loyaltyCard ? 1 : 0);

/**
 * Shows the order after `request` has added or removed a gift card or rewards. Resolves to an error message if that
 * failed.
 */
export async function changeBalances(
  { checkout, applyOwnChange }: Pick<ReturnType<typeof useOpenOrder>, 'checkout' | 'applyOwnChange'>,
  request: ReturnType<typeof deleteGiftCard>,
  fallback: string,
): Promise<string | undefined> {
  const { checkoutSummary, errorMessage } = await request;
  // If only the answer was lost, the order shows that the change was made.
  const { checkoutSummary: current, error } = checkoutSummary
    ? { checkoutSummary }
    : await getCheckoutSummary();
  if (!current && !error) return CART_IS_EMPTY;
  if (current) applyOwnChange(current);
  // The total can't tell this, because another phone may have changed it.
  const isDone = !!checkoutSummary || (!!current && countBalances(current) !== countBalances(checkout));
  return isDone ? undefined : errorMessage || fallback;
}
