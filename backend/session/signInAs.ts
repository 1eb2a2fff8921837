import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { nothingChosen, signIn } from '../server/sessions';
import type { Customer } from '../world/types';
import { bringAlong } from './bringAlong';

/**
 * What happens whichever way somebody proves who they are: by password, by code, with a new account or on a page
 * of the web site. What they chose as a guest comes along; the order that they had begun stays behind.
 */
export const signInAs = (c: Context<RetailerEnv>, customer: Customer, remember = true) => {
  const { session } = c.var;
  bringAlong(session.guest, customer.belongings);
  session.guest = nothingChosen();
  signIn(c, customer, remember);
};
