import { type deleteGiftCard, getCheckoutSummary } from '@/features/checkout/api';
import { NOTHING_LEFT } from './useInsist';
import type { useOrder } from './useOrder';

/** Takes over what gift cards and rewards have made of the order, or answers why they couldn't. */
export async function changeBalances(
  { checkout, takeChanged }: Pick<ReturnType<typeof useOrder>, 'checkout' | 'takeChanged'>,
  request: ReturnType<typeof deleteGiftCard>,
  fallback: string,
): Promise<string | undefined> {
  const { checkoutSummary, errorMessage } = await request;
  // Where only the answer was lost, the order tells that it was done.
  const { checkoutSummary: current, error } = checkoutSummary
    ? { checkoutSummary }
    : await getCheckoutSummary();
  if (!current && !error) return NOTHING_LEFT;
  if (current) takeChanged(current);
  const isDone = !!checkoutSummary || (!!current && current.summary.total !== checkout?.summary.total);
  return isDone ? undefined : errorMessage || fallback;
}
