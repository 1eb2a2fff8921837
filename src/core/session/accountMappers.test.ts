import { mapNewCustomerInfo, mapNewLoyaltyAccountInfo, mapToEditProfileType } from './accountMappers';

test('`genderSelected` is false only for the gender "unset"', () => {
  expect(mapNewCustomerInfo({ gender: 'unset', userType: '7' })).toMatchObject({
    genderSelected: false,
    userType: '7',
  });
  expect(mapNewCustomerInfo({})).toEqual({ rewardsId: '', dateOfBirth: '', genderSelected: true });
});

test('missing and text values of a loyalty account become numbers', () => {
  expect(
    mapNewLoyaltyAccountInfo({
      currentNumberOfCredits: '7',
      creditsPerReward: '12.7',
      nextCredExpAmount: '12.7',
      nextCredExpDate: '2025-03-05',
      nextRewardExpDate: 'soon',
    }),
  ).toMatchObject({
    currentNumberOfCredits: 7,
    rewardBalance: 0,
    creditsPerReward: 12.7,
    nextCredExpAmount: 12,
    nextCredExpDate: 'March 5, 2025',
    nextRewardExpDate: '',
  });
});

describe('the change of a profile', () => {
  const toSentProfile = (...change: Parameters<typeof mapToEditProfileType>) =>
    JSON.parse(JSON.stringify(mapToEditProfileType(...change)));
  const emptyAddress = { address1: '', address2: '', city: '', postalCode: '', state: '', phoneNumber: '' };

  test('leaves out empty fields, but not switched-off promotions', () => {
    const profile = { firstName: 'Ana', lastName: '', password: '', phoneNumber: '(555) 010-0199' };
    const address = { address1: '1 Main St', city: 'Memphis', state: 'TN', postalCode: '38103' };
    const off = { receivePromoAndSpecialEvents: false, receivePromoPrint: false, receiveTSB: false };
    expect(toSentProfile(profile, address, off)).toEqual({
      addresses: [{ items: { ...emptyAddress, ...address, phoneNumber: '5550100199' } }],
      firstName: 'Ana',
      receivePromoAndSpecialEvents: false,
      receivePromoPrint: '0',
    });
  });

  test('has no subscriptions before they were read', () => {
    expect(toSentProfile({}, {}, null)).toEqual({ addresses: [{ items: emptyAddress }] });
  });

  test.each([
    ['03/05/1990', '03/05/1990'],
    ['02/31/1990', undefined],
    ['1990-03-05', undefined],
    [null, undefined],
  ])('has the birthday %j as %j', (dateOfBirth, expected) => {
    expect(toSentProfile({ dateOfBirth }, {}, null).dateOfBirth).toBe(expected);
  });
});
