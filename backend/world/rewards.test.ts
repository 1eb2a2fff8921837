import { addActivity, rewardsStanding } from './rewards';
import type { RewardsActivity } from './types';

const after = (days: number) => new Date(Date.UTC(2026, 0, 1) + days * 86_400_000);
type Purchase = Partial<Parameters<typeof addActivity>[1]>;

/** Purchases of 25 dollars, on these days. */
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
const five: [number][] = [[0], [1], [2], [3], [4]];

test.each<[string, [number, Purchase?][], number, { credits: number; balance: number }]>([
  ['five purchases make a reward', five, 5, { credits: 0, balance: 20 }],
  ['a small one earns nothing', [[0, { qualifyingAmount: 19.99 }]], 1, { credits: 0, balance: 0 }],
  ['what was spent is gone', [...five, [5, { used: 12.49 }]], 6, { credits: 1, balance: 7.51 }],
  ['a part may bring a reward of its own', [[0, { bonus: 5 }]], 1, { credits: 1, balance: 5 }],
  ['a reward lasts 90 days, the last one to its end', five, 94.2, { credits: 0, balance: 20 }],
  ['and then runs out', five, 95, { credits: 0, balance: 0 }],
  ['credits run out after a year', [[0], [1], [300]], 366, { credits: 2, balance: 0 }],
  [
    'and no longer count towards a reward',
    [[0], [300], [301], [302], [366]],
    367,
    { credits: 4, balance: 0 },
  ],
  [
    'a return takes its credit back, now or from the next purchase',
    [...five, [5, { kind: 'return' }], [6], [7]],
    8,
    { credits: 1, balance: 20 },
  ],
])('%s', (_name, purchases, day, standing) => {
  expect(rewardsStanding(buy(purchases), after(day))).toMatchObject(standing);
});

test('what runs out first is all that goes on that day', () => {
  const account = buy([
    [0, { bonus: 5 }],
    [0, { bonus: 5 }],
    [1, { bonus: 5 }],
  ]);
  expect(rewardsStanding(account, after(2))).toMatchObject({
    nextCredits: { amount: 2, expires: after(365) },
    nextReward: { amount: 10, expires: after(90) },
  });
});

test('who spends a reward and gains one with the same purchase has the new one, and all of its time', () => {
  const account = buy([
    [0, { bonus: 5 }],
    [30, { bonus: 5, used: 5 }],
  ]);
  expect(rewardsStanding(account, after(31))).toMatchObject({
    balance: 5,
    nextReward: { amount: 5, expires: after(120) },
  });
});
