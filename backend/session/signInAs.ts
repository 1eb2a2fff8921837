import type { Context } from 'hono';
import type { RetailerEnv } from '../server/context';
import { createEmptyShoppingData, signIn } from '../server/sessions';
import type { Customer } from '../world/types';
import { mergeShoppingData } from './mergeShoppingData';

/**
 * Signs a customer in, whether by a password, a code, a new account or a page of the web site. The guest's choices
 * are kept.
 */
export const signInAs = (c: Context<RetailerEnv>, customer: Customer, remember = true) => {
  const { session, state } = c.var;
  const { guest } = session;
  mergeShoppingData(guest, customer.shoppingData, state.world);
  // An expired session may share the guest's data. It gets empty data too, or a second sign-in would add the cart again.
  for (const other of state.sessions.byId.values())
    if (other.guest === guest) other.guest = createEmptyShoppingData();
  signIn(c, customer, remember);
};
