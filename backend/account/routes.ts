import { Hono } from 'hono';
import { z } from 'zod';
import { kindsOfOrderType } from '../orders/orderReply';
import type { RetailerEnv } from '../server/context';
import { requireCustomer } from '../server/requireCustomer';
import { refuse } from '../server/refuse';
import { deleteAccount, signOutElsewhere } from '../server/sessions';
import { isEmailTaken } from './isEmailTaken';
import { readProfileChange, toProfile } from './profile';
import { toActivity, toLoyaltyAccount } from './rewardsReplies';
import { states } from './states';

const day = z.string().regex(/^\d{8}$/, 'A day is written YYYYMMDD.');
const activityFilter = z.object({
  fromDate: day.optional(),
  toDate: day.optional(),
  order_type: z.enum(Object.keys(kindsOfOrderType) as (keyof typeof kindsOfOrderType)[]).optional(),
});

export const accountRoutes = new Hono<RetailerEnv>()
  .get(
    '/ecomm/b2c/v1/currentUser',
    requireCustomer((c, customer) => c.json(toProfile(customer))),
  )

  .patch(
    '/ecomm/b2c/v1/currentUser',
    requireCustomer(async (c, customer) => {
      const change = readProfileChange(await c.req.json());
      if (change.email && isEmailTaken(c.var.state.world, change.email, customer))
        return refuse(c, 400, {
          code: '1012',
          key: 'emailTaken',
          message: 'There is already an account with this email address.',
        });
      Object.assign(customer, change);
      if (change.password) signOutElsewhere(c, customer);
      return c.json(toProfile(customer));
    }),
  )

  .delete(
    '/ecomm/b2c/v1/currentUser',
    requireCustomer((c, customer) => {
      deleteAccount(c.var.state, customer);
      return c.body(null, 204);
    }),
  )

  // The app asks for customers without rewards, too. They get an empty reply.
  .get('/ecomm/b2c/v1/currentUser/rewards', (c) => {
    const rewards = c.var.session.customer?.rewards;
    return rewards ? c.json(toLoyaltyAccount(rewards, c.var.origins)) : c.body(null, 204);
  })

  .get(
    '/ecomm/b2c/v1/currentUser/rewards/:rewardsId{\\d+}',
    requireCustomer((c, { rewards }) => {
      if (!rewards || rewards.rewardsId !== c.req.param('rewardsId'))
        return refuse(c, 404, {
          code: '1204',
          key: 'rewardsNotFound',
          message: 'This is not your Rewards ID.',
        });
      return c.json(toActivity(rewards, activityFilter.parse(c.req.query()), new Date()));
    }),
  )

  .get('/ecomm/b2c/v1/utility/states', (c) =>
    c.json({ US: Object.entries(states).map(([stateCode, stateName]) => ({ stateCode, stateName })) }),
  );
