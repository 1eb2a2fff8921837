import type { Customer, RewardsMembership, World } from '../world/types';

interface MembershipName {
  rewardsId?: string;
  rewardsLinkingId?: string;
}

/** Finds a rewards account by the id on the card, or by the linking id from a search. */
export const findMembership = (
  { memberships }: World,
  { rewardsId, rewardsLinkingId }: MembershipName,
): RewardsMembership | undefined =>
  rewardsLinkingId
    ? memberships.find(({ linkingId }) => linkingId === rewardsLinkingId)
    : memberships.find((one) => one.rewardsId === rewardsId);

export const isLinked = ({ customers }: World, membership: RewardsMembership) =>
  customers.some(({ rewards }) => rewards === membership);

/** The rewards account also has purchases from stores. They become part of the customer's order history. */
export function linkMembership({ orders }: World, customer: Customer, membership: RewardsMembership) {
  customer.rewards = membership;
  for (const order of orders)
    if (order.kind === 'inStore' && order.rewardsId === membership.rewardsId)
      order.profileId = customer.profileId;
}

export function openMembership(world: World, person: RewardsMembership['person']): RewardsMembership {
  const membership: RewardsMembership = {
    rewardsId: `71048${String(world.nextId++).padStart(11, '0')}`,
    person,
    activity: [],
  };
  world.memberships.push(membership);
  return membership;
}

const isSame = (one: string, other: string) => one.trim().toLowerCase() === other.trim().toLowerCase();

interface Search {
  lastName: string;
  telephoneNumber: string;
  /** Either the postal code or the e-mail address must match, too. */
  postalCode: string;
  emailAddress: string;
}

export const searchMemberships = ({ memberships }: World, search: Search) =>
  memberships.filter(
    ({ person }) =>
      isSame(person.lastName, search.lastName) &&
      person.phone === search.telephoneNumber &&
      ((search.postalCode !== '' && person.postalCode === search.postalCode) ||
        (search.emailAddress !== '' && isSame(person.email, search.emailAddress))),
  );

/** No question is needed if both accounts have the same e-mail address. */
export const needsQuestion = ({ person }: RewardsMembership, { email }: Pick<Customer, 'email'>) =>
  !isSame(person.email, email);

const answers = {
  PHONE_NUMBER: 'phone',
  ZIP_CODE: 'postalCode',
  LAST_NAME: 'lastName',
  FIRST_NAME: 'firstName',
} as const satisfies Record<string, keyof RewardsMembership['person']>;

export type Question = keyof typeof answers;
export const questions = Object.keys(answers) as Question[];

export const isRightAnswer = ({ person }: RewardsMembership, question: Question, answer: string) =>
  answer !== '' &&
  isSame(person[answers[question]], question === 'PHONE_NUMBER' ? answer.replace(/\D/g, '') : answer);
