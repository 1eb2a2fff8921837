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
  const { session, state } = c.var;
  const { guest } = session;
  bringAlong(guest, customer.belongings, state.world);
  // Also in a session that is over: whoever signs in from there once more has brought it along already.
  for (const one of state.sessions.byId.values()) if (one.guest === guest) one.guest = nothingChosen();
  signIn(c, customer, remember);
};
