import type { LoyaltyAccountReply } from '../../src/core/session/wire';
import type { RewardsActivityLineReply, RewardsActivityReply } from '../../src/features/rewards/api/wire';
import { kindsOfOrderType } from '../orders/orderReply';
import type { Origins } from '../server/origins';
import { toLocalTime, toCompactDay, DAY_MS, formatDateTime } from '../world/days';
import { creditExpiry, rewardExpiry, rewardsPlan, rewardsStatus } from '../world/rewards';
import type { RewardsActivity, RewardsMembership } from '../world/types';

export const toLoyaltyAccount = (
  membership: RewardsMembership,
  { pictures }: Origins,
): LoyaltyAccountReply => {
  const { credits, balance, nextCredits, nextReward } = rewardsStatus(membership);
  const { creditsPerReward, reward, loyaltyPlanId } = rewardsPlan;
  return {
    currentNumberOfCredits: String(credits),
    rewardBalance: balance.toFixed(2),
    loyaltyCardNumber: membership.rewardsId,
    creditsPerReward: String(creditsPerReward),
    numberOfCreditsNeedForNextReward: String(creditsPerReward - credits),
    planRewardDollarAmount: String(reward),
    earnedRewardAmount: String(reward),
    speedometerUrl: `${pictures}/rewards/credits-${credits}-of-${creditsPerReward}.svg`,
    loyaltyPlanId,
    nextRewardExpAmount: nextReward?.amount.toFixed(2),
    nextRewardExpDate: nextReward && toLocalTime(nextReward.expires).day,
    nextCredExpAmount: nextCredits && String(nextCredits.amount),
    nextCredExpDate: nextCredits && toLocalTime(nextCredits.expires).day,
  };
};

const orderTypes = {
  inStore: 'In Store Purchase',
  shipToHome: 'Online - Ship to Home',
  pickup: 'Online - Store Pickup',
  return: 'In Store Purchase',
  bonus: '-',
} satisfies Record<RewardsActivity['kind'], string>;
const descriptions: Partial<Record<RewardsActivity['kind'], string>> = {
  return: 'Return',
  bonus: 'Double Credit Weekend',
};

const toLine = (line: RewardsActivity): RewardsActivityLineReply => ({
  transactionNumber: line.transactionNumber,
  transactionDate: formatDateTime(line.date),
  orderType: line.isCancellation ? 'Online - Cancelled Order' : orderTypes[line.kind],
  description: descriptions[line.kind] ?? '',
  // A purchase without credits has no such field, not a 0.
  creditActivity: line.credits || undefined,
  rewardActivity: line.reward || undefined,
  rewardsActivityLineItemDetail: {
    qualifyingAmount: line.total ?? line.qualifyingAmount,
    creditExpDate: line.credits > 0 ? formatDateTime(creditExpiry(line)) : undefined,
    rewardExpDate: line.reward > 0 ? formatDateTime(rewardExpiry(line)) : undefined,
  },
});

interface ActivityFilter {
  /** Both days are included. They are written as "20260305". */
  fromDate?: string;
  toDate?: string;
  order_type?: keyof typeof kindsOfOrderType;
}

/** The newest first. Without dates, those of the last 90 days. */
export const toActivity = (
  { activity }: RewardsMembership,
  { fromDate, toDate, order_type: orderType }: ActivityFilter,
  now: Date,
): RewardsActivityReply => {
  const from = fromDate ?? (toDate ? '' : toCompactDay(new Date(now.getTime() - 90 * DAY_MS)));
  const lines = activity.filter(
    ({ date, kind }) =>
      toCompactDay(date) >= from &&
      toCompactDay(date) <= (toDate ?? '99999999') &&
      (!orderType || kind === kindsOfOrderType[orderType]),
  );
  return { rewardsActivityLineItems: lines.toReversed().map(toLine) };
};
