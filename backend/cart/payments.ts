import { deliveryTypes } from '../world/deliveryTypes';
import { toCents, toDollars } from '../world/money';
import { rewardsStanding } from '../world/rewards';
import type { Checkout, Payment, RewardsMembership, World } from '../world/types';
import type { PricedCart } from './priceCart';

/** The stores and their drivers take no rewards, so nothing of the order may come from there. */
const takesRewards = ({ shipments }: PricedCart) =>
  shipments.every(({ type }) => type !== deliveryTypes.pickup && type !== deliveryTypes.sameDay);

/** What gift cards and the rewards balance pay of the cart, one after the other, and what is left. */
export const payWithBalances = (
  priced: PricedCart,
  { giftCards, usesRewards }: Checkout,
  world: World,
  membership?: RewardsMembership,
) => {
  let left = toCents(priced.price.totalPrice);
  const take = (method: string, accountNumber: string, balance: number): Payment => {
    const amount = Math.min(left, toCents(balance));
    left -= amount;
    return { method, accountNumber, lastDigits: accountNumber.slice(-4), amount: toDollars(amount) };
  };
  const payments = [
    ...(usesRewards && membership && takesRewards(priced)
      ? [take('LOYALTYCARD', membership.rewardsId, rewardsStanding(membership).balance)]
      : []),
    ...giftCards
      .flatMap((wanted) => world.giftCards.filter(({ number }) => number === wanted))
      .map(({ kind, number, balance }) => take(kind, number, balance)),
  ];
  return { payments, left: toDollars(left) };
};
