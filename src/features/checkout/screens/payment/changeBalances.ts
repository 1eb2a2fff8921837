import { getCheckoutSummary } from '../../api/checkoutApi';
import type { deleteGiftCard } from '../../api/paymentAccounts';
import type { CheckoutSummary } from '../../state/checkoutRecords';
import { CART_IS_EMPTY } from './useLoadWithRetry';
import type { useOpenOrder } from './useOpenOrder';

const countBalances = (order?: CheckoutSummary) =>
  (order?.giftCards.length ?? 0) + (order?.loyaltyCard ? 1 : 0);

/** Takes over what gift cards and rewards have made of the order, or answers why they couldn't. */
export async function changeBalances(
  { checkout, applyOwnChange }: Pick<ReturnType<typeof useOpenOrder>, 'checkout' | 'applyOwnChange'>,
  request: ReturnType<typeof deleteGiftCard>,
  fallback: string,
): Promise<string | undefined> {
  const { checkoutSummary, errorMessage } = await request;
  // Where only the answer was lost, the order tells that it was done.
  const { checkoutSummary: current, error } = checkoutSummary
    ? { checkoutSummary }
    : await getCheckoutSummary();
  if (!current && !error) return CART_IS_EMPTY;
  if (current) applyOwnChange(current);
  // Not by the total, which another phone may have changed.
  const isDone = !!checkoutSummary || (!!current && countBalances(current) !== countBalances(checkout));
  return isDone ? undefined : errorMessage || fallback;
}
