import type { Customer, RewardsMembership, World } from '../world/types';

interface MembershipName {
  rewardsId?: string;
  rewardsLinkingId?: string;
}

/** By the id on the card, or by the one that a search gives in its place. */
export const findMembership = (
  { memberships }: World,
  { rewardsId, rewardsLinkingId }: MembershipName,
): RewardsMembership | undefined =>
  rewardsLinkingId
    ? memberships.find(({ linkingId }) => linkingId === rewardsLinkingId)
    : memberships.find((one) => one.rewardsId === rewardsId);

export const isLinked = ({ customers }: World, membership: RewardsMembership) =>
  customers.some(({ rewards }) => rewards === membership);

/** What was bought in a store is known by the rewards account alone: it comes along into the order history. */
export function linkMembership({ orders }: World, customer: Customer, membership: RewardsMembership) {
  customer.rewards = membership;
  for (const order of orders)
    if (order.kind === 'inStore' && order.rewardsId === membership.rewardsId)
      order.profileId = customer.profileId;
}

/** A new, empty rewards account. */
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
  /** One of the two is enough. */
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

/** Whoever has joined with the e-mail address of their online account needs no question. */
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
