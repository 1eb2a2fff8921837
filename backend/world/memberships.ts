import { seededNumber, seededChoice } from './seededRandom';
import type { RewardsMembership } from './types';

/** A rewards ID has 16 digits. */
const toRewardsId = (text: string) =>
  `7104${seededNumber(`${text} a`, 100_000, 999_999)}${seededNumber(`${text} b`, 100_000, 999_999)}`;

const firstNames = ['Ada', 'Ben', 'Carla', 'Dev', 'Erin', 'Frank', 'Gina', 'Hugo', 'Ines', 'Jack', 'Kim'];

/** The accounts of a workshop's employees, who all used its phone number. */
const createWorkshopAccounts = (): RewardsMembership[] =>
  Array.from({ length: 25 }, (_one, index) => {
    const name = `Novak ${index}`;
    const firstName = seededChoice(name, firstNames);
    return {
      rewardsId: toRewardsId(name),
      // The oldest accounts have none.
      linkingId: index % 5 === 4 ? undefined : `LNK-${toRewardsId(`${name} link`)}`,
      person: {
        firstName: firstName.toUpperCase(),
        lastName: 'NOVAK',
        phone: '4025550177',
        email: index % 3 === 2 ? '' : `${firstName}.${index + 1}@novak-garage.example`.toUpperCase(),
        postalCode: '68104',
      },
      activity: [],
    };
  });

/**
 * Rewards accounts from stores, without an online account. A search needs last name, phone number, and ZIP code or
 * e-mail address:
 * - Kowalski, 402-555-0199, 68132: one account, with Dana as its first name
 * - Novak, 402-555-0177, 68104: 25 accounts
 */
export const createStoreMemberships = (): RewardsMembership[] => [
  {
    rewardsId: '7104550012873316',
    linkingId: 'LNK-7104990217735512',
    person: {
      firstName: 'Dana',
      lastName: 'Kowalski',
      phone: '4025550199',
      email: 'dana.kowalski@example.com',
      postalCode: '68132',
    },
    activity: [],
  },
  ...createWorkshopAccounts(),
];
