/*
 * Checks the rewards rules by building an account from dated purchases and comparing its status on
 * a chosen day. Each account starts empty and is filled through `addActivity`, which replays the
 * earlier lines for every new one, so purchases are listed in date order.
 */
import { addActivity, rewardsStatus } from './rewards';
import type { RewardsActivity } from './types';

const after = (days: number) => new Date(Date.UTC(2026, 0, 1) + days * 86_400_000);
type Purchase = Partial<Parameters<typeof addActivity>[1]>;

/** An account with a purchase of $25 on each of these days. */
const buy = (purchases: [day: number, purchase?: Purchase][]) => {
  const account = { activity: [] as RewardsActivity[] };
  for (const [day, purchase] of purchases)
    addActivity(account, {
      kind: 'inStore',
      transactionNumber: '1',
      date: after(day),
      qualifyingAmount: 25,
      ...purchase,
    });
  return account;
};
/**
 * The fifth credit on day 4 completes the reward, so the reward expires on day 94, not on day 90.
 */
const five: [number][] = [[0], [1], [2], [3], [4]];

// Each row has a name, the purchases, the day of the status and the expected part of it. In the
// return case, the reward has already used up the credits, so the return leaves one owed: day 6
// pays it back and day 7 counts as the first new credit.
test.each<[string, [number, Purchase?][], number, { credits: number; balance: number }]>([
  ['five purchases earn a reward', five, 5, { credits: 0, balance: 20 }],
  ['a small purchase earns nothing', [[0, { qualifyingAmount: 19.99 }]], 1, { credits: 0, balance: 0 }],
  ['a spent reward is deducted', [...five, [5, { used: 12.49 }]], 6, { credits: 1, balance: 7.51 }],
  ['a part may have a bonus reward', [[0, { bonus: 5 }]], 1, { credits: 1, balance: 5 }],
  ['a reward lasts until the end of the 90th day', five, 94.2, { credits: 0, balance: 20 }],
  ['a reward expires after 90 days', five, 95, { credits: 0, balance: 0 }],
  ['credits expire after a year', [[0], [1], [300]], 366, { credits: 2, balance: 0 }],
  [
    'expired credits don’t count towards a reward',
    [[0], [300], [301], [302], [366]],
    367,
    { credits: 4, balance: 0 },
  ],
  [
    'a return removes a credit, now or from the next purchase',
    [...five, [5, { kind: 'return' }], [6], [7]],
    8,
    { credits: 1, balance: 20 },
  ],
])('%s', (_name, purchases, day, standing) => {
  expect(rewardsStatus(buy(purchases), after(day))).toMatchObject(standing);
});

test('the next amounts to expire include everything that expires on that day', () => {
  const account = buy([
    [0, { bonus: 5 }],
    [0, { bonus: 5 }],
    [1, { bonus: 5 }],
  ]);
  expect(rewardsStatus(account, after(2))).toMatchObject({
    nextCredits: { amount: 2, expires: after(365) },
    nextReward: { amount: 10, expires: after(90) },
  });
});

test('a purchase that spends a reward and earns another one keeps the new one for its full time', () => {
  const account = buy([
    [0, { bonus: 5 }],
    [30, { bonus: 5, used: 5 }],
  ]);
  // The purchase on day 30 is stored as two lines. The first spends the $5 from day 0, and the
  // second starts a new $5 that lasts until day 120. A single line with the difference of zero
  // would leave the old reward and its expiry on day 90.
  expect(rewardsStatus(account, after(31))).toMatchObject({
    balance: 5,
    nextReward: { amount: 5, expires: after(120) },
  });
});
