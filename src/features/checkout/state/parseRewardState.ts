import { type CheckoutSummary, RewardsEligible } from './checkoutRecords';

/** The lowest subtotal that rewards can pay for, in dollars. */
const QUALIFYING_SUBTOTAL = 20;

/** Rewards can't pay for orders with pickup or same-day delivery. */
export function parseRewardState(
  { isSDD, bopus, summary }: Pick<CheckoutSummary, 'isSDD' | 'bopus' | 'summary'>,
  rewardsId = '',
  rewardBalance = 0,
): { rewardsEligible: RewardsEligible; isOnlySth: boolean } {
  const isOnlySth = !isSDD && !bopus;
  const isEnough = summary.subTotal >= QUALIFYING_SUBTOTAL && rewardBalance > 0;
  const { INITIAL, ORDER_NOT_ELIGIBLE, QUALIFIED, NOT_QUALIFIED } = RewardsEligible;
  const rewardsEligible = !rewardsId
    ? INITIAL
    : !isOnlySth
      ? ORDER_NOT_ELIGIBLE
      : isEnough
        ? QUALIFIED
        : NOT_QUALIFIED;
  return { rewardsEligible, isOnlySth };
}
