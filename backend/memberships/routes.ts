/*
 * Lets customers and guests find a rewards account, prove that it is theirs and link it, or open a
 * new one. Linking takes one or two requests: validateRewardsAccount links at once if the e-mail
 * addresses match, and otherwise asks for validateSecurityQuestion. Nothing is stored between the
 * two, so the second request finds the account again and repeats the checks. Both end in link,
 * which changes the customer or, for a guest, the session. The rules for matching are in the
 * memberships module, and the handlers here decide on the order of checks and the replies.
 */
import { type Context, Hono } from 'hono';
import { z } from 'zod';
import type { RetailerEnv } from '../server/context';
import { requireCustomer } from '../server/requireCustomer';
import { refuse } from '../server/refuse';
import type { RewardsMembership } from '../world/types';
import {
  findMembership,
  isLinked,
  isRightAnswer,
  linkMembership,
  needsQuestion,
  openMembership,
  questions,
  searchMemberships,
} from './memberships';

/**
 * The values come from the query as texts and are converted. A page may have 50 accounts at most,
 * and a larger number is an error, not cut down.
 */
const paging = z.object({
  maxResult: z.coerce.number().int().min(1).max(50).default(10),
  pageNumber: z.coerce.number().int().min(1).default(1),
});
const search = z.object({
  lastName: z.string().min(1),
  telephoneNumber: z.string().regex(/^\d{10}$/, 'Phone Number must be ten digits'),
  postalCode: z.string().default(''),
  emailAddress: z.string().default(''),
});

/** A search shows only the end of the card's id. The app links the account by the linking id instead. */
const toMatch = ({ rewardsId, linkingId, person }: RewardsMembership) => ({
  firstName: person.firstName,
  lastName: person.lastName,
  phoneNumber: person.phone,
  emailAddress: person.email || undefined,
  postalCode: person.postalCode,
  rewardsId: linkingId ? rewardsId.slice(-4).padStart(rewardsId.length, '*') : rewardsId,
  rewardsLinkingId: linkingId,
});

const newMember = z.object({
  email: z.email('Please enter a valid Email address.'),
  firstName: z.string().min(2, 'Please enter a valid First Name'),
  lastName: z.string().min(2, 'Please enter a valid Last Name'),
  postalCode: z.string().regex(/^\d{5}$/, 'Please enter a valid ZIP Code.'),
  phoneNumber: z.string().regex(/^\d{10}$/, 'Phone Number must be ten digits'),
});

/**
 * Either id may be sent. If both are, findMembership uses the linking id.
 */
const wantedAccount = z.object({
  rewardsId: z.string().optional(),
  rewardsLinkingId: z.string().optional(),
  /** Only sent for customers without an online account. */
  email: z.string().default(''),
});
const answer = z.object({
  rewardsId: z.string(),
  securityQuestionKey: z.enum(questions),
  securityAnswer: z.string(),
});

/**
 * Used for an unknown account and for a wrong answer alike, so the reply to an answer doesn't tell
 * which of the two it was.
 */
const refuseAccount = (c: Context) =>
  refuse(c, 404, {
    code: '1210',
    key: 'rewardsAccountNotFound',
    message: 'We couldn’t find a Rewards account with this ID. Please double-check your information.',
  });
const refuseLinked = (c: Context) =>
  refuse(c, 409, {
    code: '1211',
    key: 'rewardsAccountLinked',
    message: 'This Rewards account is already linked to another online account.',
  });
const refuseSecond = (c: Context) =>
  refuse(c, 409, {
    code: '1212',
    key: 'alreadyMember',
    message: 'There is already a Rewards account in your online account.',
  });

/**
 * Links the account to the customer. For a guest, the session only notes that the account is theirs, and a new online
 * account is then linked to it.
 */
function link(c: Context<RetailerEnv>, membership: RewardsMembership) {
  const { session, state } = c.var;
  // For a customer, this also moves the store purchases of the account into the order history. For
  // a guest there is no profile yet, so the session keeps the card's id, and the id in the reply
  // below is undefined and left out of the JSON.
  if (session.customer) linkMembership(state.world, session.customer, membership);
  else session.verifiedRewardsId = membership.rewardsId;
  const { firstName, lastName } = membership.person;
  return c.json({
    rewardsProfileInfo: { rewardsId: membership.rewardsId },
    kvProfileInfo: { id: session.customer?.profileId, firstName, lastName },
  });
}

/** Finds and opens rewards accounts, and links them to online accounts. */
export const membershipRoutes = new Hono<RetailerEnv>()
  .post('/ecomm/b2c/customer/v1/search', async (c) => {
    const { maxResult, pageNumber } = paging.parse(c.req.query());
    const found = searchMemberships(c.var.state.world, search.parse(await c.req.json()));
    // Page 3 with 10 per page starts at 20. A start past the end gives an empty list, while the
    // total stays the same.
    const start = (pageNumber - 1) * maxResult;
    return c.json({
      totalCount: found.length,
      customers: found.slice(start, start + maxResult).map(toMatch),
    });
  })

  // The app also calls this with an empty id.
  .get('/ecomm/b2c/v1/order/verifyRewardsId/:rewardsId{.*}', (c) => {
    // An unknown id is a normal answer here, with status 200 and a message, not a refusal.
    const isIdValid = !!findMembership(c.var.state.world, { rewardsId: c.req.param('rewardsId') });
    return c.json({
      isIdValid,
      errorMessage: isIdValid ? '' : 'We were unable to find a Rewards account tied to this rewards ID.',
    });
  })

  .post(
    '/ecomm/b2c/v1/currentUser/createRewardAccount',
    requireCustomer(async (c, customer) => {
      const { phoneNumber: phone, ...person } = newMember.parse(await c.req.json());
      const { world } = c.var.state;
      // Must come before the account is opened, or a second one would replace the first.
      if (customer.rewards) return refuseSecond(c);
      // An account counts as existing if the last name, the phone number and either the postal
      // code or the e-mail address match.
      const existing = searchMemberships(world, {
        lastName: person.lastName,
        telephoneNumber: phone,
        postalCode: person.postalCode,
        emailAddress: person.email,
      });
      if (existing.length > 0)
        return refuse(c, 409, {
          code: '1213',
          key: 'rewardsAccountExists',
          message: 'You already have a Rewards account. Please look it up and link it instead.',
        });
      // Set directly instead of through linkMembership, since the card's id was made just now and
      // has no earlier store purchases to bring along.
      customer.rewards = openMembership(world, { ...person, phone });
      return c.json({ rewardsId: customer.rewards.rewardsId });
    }),
  )

  .post('/ecomm/b2c/v1/currentUser/rewards/validateRewardsAccount', async (c) => {
    const body = wantedAccount.parse(await c.req.json());
    const { session, state } = c.var;
    const membership = findMembership(state.world, body);
    if (!membership) return refuseAccount(c);
    // This check comes first, so customers who name their own account learn that they already have
    // one, not that it belongs to someone else.
    if (session.customer?.rewards) return refuseSecond(c);
    if (isLinked(state.world, membership)) return refuseLinked(c);
    // Compares the account's e-mail address with that of the signed-in customer, or with the one
    // in the body for a guest. If they differ, nothing is linked yet, and the reply has the id
    // that the answer must name.
    if (needsQuestion(membership, session.customer ?? body))
      return c.json({
        validateQuestionsRequired: true,
        rewardsProfileInfo: { rewardsId: membership.rewardsId },
      });
    return link(c, membership);
  })

  .post('/ecomm/b2c/v1/currentUser/rewards/validateSecurityQuestion', async (c) => {
    const { rewardsId, securityQuestionKey, securityAnswer } = answer.parse(await c.req.json());
    const { session, state } = c.var;
    const membership = findMembership(state.world, { rewardsId });
    // Case and outer spaces don't matter in an answer, and a phone number is reduced to its
    // digits: "(402) 555-0199" counts as 4025550199. An empty answer is wrong.
    if (!membership || !isRightAnswer(membership, securityQuestionKey, securityAnswer))
      return refuseAccount(c);
    // The same checks as in the first request. This route can be called on its own, and the
    // account may have been linked in the meantime.
    if (session.customer?.rewards) return refuseSecond(c);
    if (isLinked(state.world, membership)) return refuseLinked(c);
    return link(c, membership);
  })

  .post(
    '/ecomm/b2c/v1/currentUser/rewards/acknowledge',
    requireCustomer(async (c, customer) => {
      const { alertType } = z.object({ alertType: z.string() }).parse(await c.req.json());
      // Removes this type of alert. Repeating the request, or naming a type that isn't there,
      // changes nothing and gets the same reply.
      customer.rewardsAlerts = customer.rewardsAlerts?.filter((one) => one !== alertType);
      return c.json({ alertType });
    }),
  );
