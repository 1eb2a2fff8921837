import { type CheckoutSummary, RewardsEligible } from './checkoutRecords';

/** Rewards pay for orders of this much. */
const QUALIFYING_SUBTOTAL = 20;

/** Whether rewards can pay for the order. Only what is sent from the warehouse takes them. */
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
