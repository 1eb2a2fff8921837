/*
 * Turns one line of rewards activity into groups of label and value rows. A group for online
 * orders comes first if there is one, then either a bonus or a purchase, and last what was earned
 * and when it expires. The sign of the reward decides its place: a negative one can only appear in
 * the purchase group, a positive one only in the last group. Activity amounts that are undefined
 * count as zero.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { DATE_PATTERN } from '@/core/days';
import { formatPrice, formatTransactionDate } from '@/core/formatters';
import type { RewardsActivityLine } from '../api/rewardsActivity';

export interface ActivityDetailRow {
  label: string;
  value: string | null;
  color?: string;
}

export const removeOnlineLabel = (label?: string | null) => label?.replace('Online - ', '') ?? '';

/** "+ 2 Credits" */
export const formatCredits = (credits: number) => {
  const count = Math.abs(credits);
  // Zero takes the plus sign and the singular: 0 gives "+ 0 Credit", and -2 gives "- 2 Credits".
  return `${credits < 0 ? '-' : '+'} ${count} ${count > 1 ? 'Credits' : 'Credit'}`;
};

/** The rows of the activity's details page, in groups. */
export function buildRewardActivityDataSource(line: RewardsActivityLine): ActivityDetailRow[][] {
  const { orderType, orderTypeLabel, description = '', creditActivity = 0, rewardActivity = 0 } = line;
  const { qualifyingAmount, rewardExpDate, creditExpDate } = line.rewardsActivityLineItemDetail ?? {};
  const posted = formatTransactionDate(DATE_PATTERN, line.transactionDate);
  // Formatted without its sign, because the rows below put "- " or "+ " in front of it.
  const amount = formatPrice(Math.abs(rewardActivity)) ?? '';
  const spent = rewardActivity < 0;
  const groups: ActivityDetailRow[][] = [];

  if (orderTypeLabel.includes('Online')) {
    groups.push([
      { label: 'Online Order', value: removeOnlineLabel(orderTypeLabel) },
      { label: 'Posted on', value: posted },
    ]);
  }

  if (orderType === '-') {
    groups.push([
      { label: 'Transaction Date', value: posted },
      { label: 'Posted on', value: posted },
      { label: description, value: 'Bonus Credit' },
    ]);
  } else {
    const purchase: ActivityDetailRow[] = [
      { label: 'Purchase Total', value: formatPrice(qualifyingAmount) ?? '' },
    ];
    if (spent) purchase.push({ label: 'Rewards Used on Purchase', value: `- ${amount}`, color: colors.red2 });
    groups.push(purchase);
  }

  // A reward of -5 without credits still opens this group, which then holds just the two expiry
  // rows.
  if (creditActivity !== 0 || rewardActivity !== 0) {
    const earned: ActivityDetailRow[] = [];
    if (creditActivity > 0)
      earned.push({ label: 'Rewards Credit Earned', value: formatCredits(creditActivity) });
    if (rewardActivity > 0)
      earned.push({ label: 'Rewards Gained on Purchase', value: `+ ${amount}`, color: colors.stateGreen });
    earned.push(
      { label: 'Rewards Expiring', value: formatTransactionDate(DATE_PATTERN, rewardExpDate) },
      { label: 'Reward Credit Expiring', value: formatTransactionDate(DATE_PATTERN, creditExpDate) },
    );
    groups.push(earned);
  }
  return groups;
}
