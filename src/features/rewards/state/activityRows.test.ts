import { mapActivityRewards } from '../api/rewardsActivity';
import { buildRewardActivityDataSource } from './activityRows';

const colors = { spent: '#D52B1E', gained: '#1F7400' };
const dates = { transactionDate: '03/05/2024 10:15:00' };

describe('the details of a rewards activity', () => {
  test('an online purchase that earned credits and rewards', () => {
    const line = {
      ...dates,
      orderType: 'Online - Ship to Home',
      orderTypeLabel: 'Online - Ship to Home',
      creditActivity: 2,
      rewardActivity: 5,
      rewardsActivityLineItemDetail: { qualifyingAmount: 54.5, rewardExpDate: '06/30/2024 00:00:00' },
    };
    expect(buildRewardActivityDataSource(line)).toEqual([
      [
        { label: 'Online Order', value: 'Ship to Home' },
        { label: 'Posted on', value: '03/05/2024' },
      ],
      [{ label: 'Purchase Total', value: '$54.50' }],
      [
        { label: 'Rewards Credit Earned', value: '+ 2 Credits' },
        { label: 'Rewards Gained on Purchase', value: '+ $5.00', color: colors.gained },
        { label: 'Rewards Expiring', value: '06/30/2024' },
        { label: 'Reward Credit Expiring', value: null },
      ],
    ]);
  });

  test('a purchase paid with rewards', () => {
    const line = { ...dates, orderTypeLabel: 'In-Store Purchase', creditActivity: 1, rewardActivity: -5 };
    expect(buildRewardActivityDataSource(line)).toEqual([
      [
        { label: 'Purchase Total', value: '' },
        { label: 'Rewards Used on Purchase', value: '- $5.00', color: colors.spent },
      ],
      [
        { label: 'Rewards Credit Earned', value: '+ 1 Credit' },
        { label: 'Rewards Expiring', value: null },
        { label: 'Reward Credit Expiring', value: null },
      ],
    ]);
  });

  test('a return that takes a credit back shows no earned credit', () => {
    const line = { ...dates, orderTypeLabel: 'Return', creditActivity: -1 };
    expect(buildRewardActivityDataSource(line).flat()).not.toContainEqual(
      expect.objectContaining({ label: 'Rewards Credit Earned' }),
    );
  });

  test('a bonus without a purchase, credits or rewards', () => {
    const line = { ...dates, orderType: '-', orderTypeLabel: 'Birthday', description: 'Birthday' };
    expect(buildRewardActivityDataSource(line)).toEqual([
      [
        { label: 'Transaction Date', value: '03/05/2024' },
        { label: 'Posted on', value: '03/05/2024' },
        { label: 'Birthday', value: 'Bonus Credit' },
      ],
    ]);
  });
});

test.each([
  [{ orderType: 'In Store Purchase', description: 'x' }, 'In-Store Purchase'],
  [{ orderType: '-', description: 'Birthday bonus' }, 'Birthday bonus'],
  [{ orderType: '-' }, ''],
  [{ orderType: 'Online - Ship to Home' }, 'Online - Ship to Home'],
])('the activity %j has the label %j', (line, orderTypeLabel) => {
  expect(mapActivityRewards({ rewardsActivityLineItems: [line] })).toEqual([{ ...line, orderTypeLabel }]);
});
