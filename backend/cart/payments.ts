import { deliveryTypes } from '../world/deliveryTypes';
import { toCents, toDollars } from '../world/money';
import { rewardsStatus } from '../world/rewards';
import type { Checkout, Payment, RewardsMembership, World } from '../world/types';
import type { PricedCart } from './priceCart';

/** Stores and their drivers don't accept rewards, so one such shipment rules them out. */
const takesRewards = ({ shipments }: PricedCart) =>
  shipments.every(({ type }) => type !== deliveryTypes.pickup && type !== deliveryTypes.sameDay);

/** How much gift cards and the rewards balance pay, in this order of use, and how much is left. */
export const payWithBalances = (
  priced: PricedCart,
  { giftCards, usesRewards }: Checkout,
  world: World,
  membership?: RewardsMembership,
) => {
  let remaining = toCents(priced.price.totalPrice);
  const take = (method: string, accountNumber: string, balance: number): Payment => {
    const amount = Math.min(remaining, toCents(balance));
    remaining -= amount;
    return { method, accountNumber, lastDigits: accountNumber.slice(-4), amount: toDollars(amount) };
  };
  const payments = [
    ...(usesRewards && membership && takesRewards(priced)
      ? [take('LOYALTYCARD', membership.rewardsId, rewardsStatus(membership).balance)]
      : []),
    ...giftCards
      .flatMap((giftCard) => world.giftCards.filter(({ number }) => number === giftCard))
      .map(({ kind, number, balance }) => take(kind, number, balance)),
  ];
  return { payments, left: toDollars(remaining) };
};
