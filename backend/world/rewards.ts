import type { RewardsActivity, RewardsMembership } from './types';

/** A purchase of this much earns a credit, and so many credits become a reward. */
export const rewardsPlan = { loyaltyPlanId: '20', minimumPurchase: 20, creditsPerReward: 5, reward: 20 };

const day = 86_400_000;
const creditsLast = 365 * day;
const rewardsLast = 90 * day;

type Purchase = Pick<RewardsActivity, 'kind' | 'qualifyingAmount'> & { daysAgo: number; used?: number };

/** What purchases, given oldest first, do to an account: credits, and a reward with every fifth. */
export const createActivity = (now: Date, firstNumber: number, purchases: Purchase[]): RewardsActivity[] => {
  let earned = 0;
  return purchases.map(({ daysAgo, used = 0, kind, qualifyingAmount }, index) => {
    const credits =
      kind === 'return' ? -1 : kind === 'bonus' || qualifyingAmount >= rewardsPlan.minimumPurchase ? 1 : 0;
    earned += credits;
    const completes = credits > 0 && earned % rewardsPlan.creditsPerReward === 0;
    return {
      transactionNumber: String(firstNumber + index * 37),
      date: new Date(now.getTime() - daysAgo * day),
      kind,
      qualifyingAmount,
      credits,
      reward: (completes ? rewardsPlan.reward : 0) - used,
    };
  });
};

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

export const creditExpiry = ({ date }: RewardsActivity) => new Date(date.getTime() + creditsLast);
export const rewardExpiry = ({ date }: RewardsActivity) => new Date(date.getTime() + rewardsLast);

/** Where the account stands after all that. */
export const rewardsStanding = ({ activity }: RewardsMembership) => {
  const credits = sum(activity.map((line) => line.credits)) % rewardsPlan.creditsPerReward;
  const balance = sum(activity.map((line) => line.reward));
  const lastCredits = credits > 0 ? activity.filter((line) => line.credits > 0).slice(-credits) : [];
  const lastReward = balance > 0 ? activity.findLast((line) => line.reward > 0) : undefined;
  return {
    credits,
    balance,
    nextCredits: lastCredits[0] && { amount: 1, expires: creditExpiry(lastCredits[0]) },
    nextReward: lastReward && { amount: balance, expires: rewardExpiry(lastReward) },
  };
};
