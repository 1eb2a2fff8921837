import type { Context } from 'hono';
import type { Customer } from '../world/types';
import type { RetailerEnv } from './context';
import { refuse } from './refuse';

type Answer = Response | Promise<Response>;

/** Wraps a route for signed-in customers. Guests get a 401. */
export const requireCustomer =
  (answer: (c: Context<RetailerEnv>, customer: Customer) => Answer) =>
  (c: Context<RetailerEnv>): Answer => {
    const { customer } = c.var.session;
    if (customer) return answer(c, customer);
    return refuse(c, 401, { code: '1400', key: 'notSignedIn', message: 'Please sign in first.' });
  };
