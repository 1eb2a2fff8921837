import { toLocalTime, DAY_MS } from './days';
import { sum, toCents, toDollars } from './money';
import type { Order, RewardsActivity, RewardsMembership, World } from './types';

/** How much a purchase must cost to earn a credit, and how many credits become a reward. */
export const rewardsPlan = { loyaltyPlanId: '20', minimumPurchase: 20, creditsPerReward: 5, reward: 20 };

const CREDIT_LIFETIME_MS = 365 * DAY_MS;
const REWARD_LIFETIME_MS = 90 * DAY_MS;

export const creditExpiry = ({ date }: RewardsActivity) => new Date(date.getTime() + CREDIT_LIFETIME_MS);
export const rewardExpiry = ({ date }: RewardsActivity) => new Date(date.getTime() + REWARD_LIFETIME_MS);

interface Account {
  /** The credits towards the next reward. */
  credits: RewardsActivity[];
  /** Credits that were taken back after they had become a reward. The next credits are used to pay them back. */
  owedCredits: number;
  /** The lines that earned rewards, with the cents that are left of each. */
  rewards: { line: RewardsActivity; left: number }[];
}

/** Customers see only the day, so everything is valid until midnight. */
const isExpired = (expiry: Date, now: Date) => toLocalTime(expiry).day < toLocalTime(now).day;

const dropExpired = ({ credits, rewards, owedCredits }: Account, now: Date): Account => ({
  owedCredits,
  credits: credits.filter((line) => !isExpired(creditExpiry(line), now)),
  rewards: rewards.filter(({ line, left }) => left > 0 && !isExpired(rewardExpiry(line), now)),
});

function applyCredit({ credits, ...account }: Account, line: RewardsActivity): Account {
  if (line.credits > 0 && account.owedCredits > 0)
    return { ...account, credits, owedCredits: account.owedCredits - 1 };
  if (line.credits > 0) {
    const newCredits = [...credits, line];
    return { ...account, credits: newCredits.length === rewardsPlan.creditsPerReward ? [] : newCredits };
  }
  if (line.credits < 0 && credits.length === 0)
    return { ...account, credits, owedCredits: account.owedCredits + 1 };
  return { ...account, credits: line.credits < 0 ? credits.slice(0, -1) : credits };
}

/** Rewards that expire first are spent first. */
function applyReward({ rewards, ...account }: Account, line: RewardsActivity): Account {
  if (line.reward > 0) return { ...account, rewards: [...rewards, { line, left: toCents(line.reward) }] };
  let toSpend = toCents(-line.reward);
  const remainingRewards = rewards.map((reward) => {
    const used = Math.min(reward.left, toSpend);
    toSpend -= used;
    return { ...reward, left: reward.left - used };
  });
  return { ...account, rewards: remainingRewards };
}

const replayActivity = (activity: RewardsActivity[], now: Date) => {
  let account: Account = { credits: [], owedCredits: 0, rewards: [] };
  for (const line of activity)
    account = applyReward(applyCredit(dropExpired(account, line.date), line), line);
  return dropExpired(account, now);
};

type Purchase = Omit<RewardsActivity, 'credits' | 'reward'> & {
  /** Reward dollars that paid for the purchase. Negative when they are returned. */
  used?: number;
};

/**
 * Adds a purchase or a return to a rewards account, with the credit that it earns, the reward that this credit
 * completes, and the rewards that were spent.
 */
export function addActivity(
  { activity }: Pick<RewardsMembership, 'activity'>,
  { used = 0, ...purchase }: Purchase,
) {
  const { kind, qualifyingAmount, date, bonus = 0 } = purchase;
  const earns = kind === 'bonus' || qualifyingAmount >= rewardsPlan.minimumPurchase;
  const credits = earns ? (kind === 'return' || purchase.isCancellation ? -1 : 1) : 0;
  const before = replayActivity(activity, date);
  const completes =
    credits > 0 && before.owedCredits === 0 && before.credits.length === rewardsPlan.creditsPerReward - 1;
  const gained = toDollars(toCents(completes ? rewardsPlan.reward : 0) + toCents(bonus));
  // A line has only one amount, so earned and spent rewards need a line each. With the difference alone, the dates of
  // expiry would be wrong.
  if (gained && used) activity.push({ ...purchase, credits: 0, reward: -used });
  activity.push({ ...purchase, credits, reward: gained || -used });
}

const toPurchase = (orders: Order[]): Purchase => {
  const { orderId, date, kind } = orders[0]!;
  const prices = orders.map(({ price }) => price);
  return {
    transactionNumber: orderId,
    date,
    kind,
    qualifyingAmount: toDollars(
      sum(
        prices.flatMap((price) => [price.subTotal, -price.savingsPrice, -price.promotionsPrice]).map(toCents),
      ),
    ),
    total: toDollars(sum(prices.map(({ totalPrice }) => toCents(totalPrice)))),
    used: orders.flatMap(({ payments }) => payments).find(({ method }) => method === 'LOYALTYCARD')?.amount,
  };
};

const accountOf = ({ memberships }: Pick<World, 'memberships'>, { rewardsId }: Order) =>
  memberships.find((membership) => rewardsId && membership.rewardsId === rewardsId);

/** Adds a purchase to its rewards account. A purchase of two orders counts once. */
export function recordPurchase(world: Pick<World, 'memberships'>, orders: Order[], bonus?: number) {
  const membership = accountOf(world, orders[0]!);
  if (membership) addActivity(membership, { ...toPurchase(orders), bonus });
}

/** Reverts `recordPurchase`. */
export function revertPurchase(world: Pick<World, 'memberships'>, orders: Order[], date: Date) {
  const membership = accountOf(world, orders[0]!);
  const { used = 0, ...purchase } = toPurchase(orders);
  const activityLine = membership?.activity.find(
    ({ transactionNumber }) => transactionNumber === purchase.transactionNumber,
  );
  const bonus = -(activityLine?.bonus ?? 0);
  if (membership) addActivity(membership, { ...purchase, date, isCancellation: true, used: -used, bonus });
}

/** All items that expire on the same day as the first. */
const firstToExpire = <Item>(items: Item[], expiryOf: (item: Item) => Date) =>
  items.filter((item) => toLocalTime(expiryOf(item)).day === toLocalTime(expiryOf(items[0]!)).day);

/** The current credits and rewards, and the next ones to expire. */
export const rewardsStatus = ({ activity }: Pick<RewardsMembership, 'activity'>, now = new Date()) => {
  const { credits, rewards } = replayActivity(activity, now);
  const nextCredits = firstToExpire(credits, creditExpiry);
  const nextRewards = firstToExpire(rewards, ({ line }) => rewardExpiry(line));
  const addUp = (someRewards: typeof rewards) => toDollars(sum(someRewards.map(({ left }) => left)));
  return {
    credits: credits.length,
    balance: addUp(rewards),
    nextCredits: nextCredits[0] && { amount: nextCredits.length, expires: creditExpiry(nextCredits[0]) },
    nextReward: nextRewards[0] && {
      amount: addUp(nextRewards),
      expires: rewardExpiry(nextRewards[0].line),
    },
  };
};
