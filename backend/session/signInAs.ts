import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { nothingChosen, signIn } from '../server/sessions';
import type { Customer } from '../world/types';
import { bringAlong } from './bringAlong';

/**
 * What happens whichever way somebody proves who they are: by password, by code, with a new account or on a page
 * of the web site. What they chose as a guest comes along, and what makes it cheaper.
 */
export const signInAs = (c: Context<RetailerEnv>, customer: Customer, remember = true) => {
  const { session } = c.var;
  bringAlong(session.guest, customer.belongings, c.var.state.world);
  session.guest = nothingChosen();
  signIn(c, customer, remember);
};
