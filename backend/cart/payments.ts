import { toCents, toDollars } from '../world/money';
import { rewardsStanding } from '../world/rewards';
import type { Checkout, Payment, RewardsMembership, World } from '../world/types';

/** What gift cards and the rewards balance pay of an amount, one after the other, and what is left. */
export const payWithBalances = (
  total: number,
  { giftCards, usesRewards }: Checkout,
  world: World,
  membership?: RewardsMembership,
) => {
  let left = toCents(total);
  const take = (method: string, accountNumber: string, balance: number): Payment => {
    const amount = Math.min(left, toCents(balance));
    left -= amount;
    return { method, accountNumber, lastDigits: accountNumber.slice(-4), amount: toDollars(amount) };
  };
  const payments = [
    ...(usesRewards && membership
      ? [take('LOYALTYCARD', membership.rewardsId, rewardsStanding(membership).balance)]
      : []),
    ...world.giftCards
      .filter(({ number }) => giftCards.includes(number))
      .map(({ kind, number, balance }) => take(kind, number, balance)),
  ];
  return { payments, left: toDollars(left) };
};
