import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { emptyBelongings, signIn } from '../server/sessions';
import type { Customer } from '../world/types';
import { mergeBelongings } from './mergeBelongings';

/**
 * Signs a customer in, whether by a password, a code, a new account or a page of the web site. The guest's choices
 * are kept.
 */
export const signInAs = (c: Context<RetailerEnv>, customer: Customer, remember = true) => {
  const { session, state } = c.var;
  const { guest } = session;
  mergeBelongings(guest, customer.belongings, state.world);
  // An expired session may share the guest's belongings. Emptied there too, so that a second sign-in doesn't add them
  // again.
  for (const session of state.sessions.byId.values())
    if (session.guest === guest) session.guest = emptyBelongings();
  signIn(c, customer, remember);
};
