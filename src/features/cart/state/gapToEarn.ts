import type { RewardsEligibility } from './cartRecords';

/** How far the cart is from a credit or a reward, as analytics names it. */
export const GAP_TO_EARN_STATUS = {
  SPEND_MORE_FOR_CREDIT: 'Spend More to Earn a Credit',
  CREDIT_EARNED: 'Success you Earned a Credit',
  SPEND_MORE_FOR_REWARD: 'Spend More to Earn Reward',
  REWARD_EARNED: 'Success you earned a Reward',
} as const;

export function getGapToEarnStatus({
  eligibility,
  nextCreditIsReward,
}: Pick<RewardsEligibility, 'eligibility' | 'nextCreditIsReward'>): string {
  if (eligibility) return GAP_TO_EARN_STATUS[nextCreditIsReward ? 'REWARD_EARNED' : 'CREDIT_EARNED'];
  return GAP_TO_EARN_STATUS[nextCreditIsReward ? 'SPEND_MORE_FOR_REWARD' : 'SPEND_MORE_FOR_CREDIT'];
}
