import { randomBytes } from 'node:crypto';
import type { Context } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';
import type { ShoppingData, Customer } from '../world/types';
import type { RetailerEnv } from './context';
import { refuse } from './refuse';
import type { State } from './state';

export interface Session {
  id: string;
  /**
   * The id before the sign-in. It stays valid until the new one is used, because the reply with the new one may be
   * lost.
   */
  previousId?: string;
  /** Missing for a guest. */
  customer?: Customer;
  /** A guest's shopping data. A customer's is in `customer.shoppingData`. */
  guest: ShoppingData;
  /** The customer signed in with a code, and may set a new password without the old one. */
  maySetPassword?: boolean;
  /** The rewards account whose security question was answered. */
  verifiedRewardsId?: string;
  /** Orders that were found by number and e-mail address. That is also enough to cancel them. */
  foundOrderIds?: Set<string>;
  expired?: boolean;
}

export interface Sessions {
  byId: Map<string, Session>;
  /** Customers who stay signed in, by the value of their cookie. */
  remembered: Map<string, Customer>;
}

export const createSessions = (): Sessions => ({ byId: new Map(), remembered: new Map() });

const sessionCookie = 'JSESSIONID';
const rememberedCookie = 'rememberedLogin';
const yearInSeconds = 31_536_000;

export const createEmptyShoppingData = (): ShoppingData => ({ garage: [], cart: [], savedItems: [] });

const createToken = () => randomBytes(16).toString('hex').toUpperCase();

/** The garage, the cart and so on, of a guest or a customer. */
export const shoppingDataOf = ({ customer, guest }: Session) => customer?.shoppingData ?? guest;

/** The customer whom the cookie keeps signed in. */
export const rememberedCustomer = (c: Context<RetailerEnv>) =>
  c.var.state.sessions.remembered.get(getCookie(c, rememberedCookie) ?? '');

const renewId = (c: Context<RetailerEnv>) => {
  const { session } = c.var;
  const { byId } = c.var.state.sessions;
  if (session.previousId) byId.delete(session.id);
  else session.previousId = session.id;
  session.id = `${createToken()}.kvweb01`;
  byId.set(session.id, session);
  setCookie(c, sessionCookie, session.id, { path: '/', httpOnly: true });
};

/** The session gets a new id, because somebody else may know the old one (session fixation). */
export const signIn = (c: Context<RetailerEnv>, customer: Customer, remember: boolean) => {
  const { session, state } = c.var;
  session.customer = customer;
  renewId(c);
  if (!remember) return;
  const key = createToken();
  state.sessions.remembered.set(key, customer);
  setCookie(c, rememberedCookie, key, {
    path: '/',
    httpOnly: true,
    expires: new Date(Date.now() + yearInSeconds * 1000),
  });
};

/** Ends the session. The next call starts a new one, as a guest. */
export const signOut = (c: Context<RetailerEnv>) => {
  const { session, state } = c.var;
  state.sessions.byId.delete(session.id);
  state.sessions.byId.delete(session.previousId ?? '');
  state.sessions.remembered.delete(getCookie(c, rememberedCookie) ?? '');
  state.visitor = {};
};

/** Called after a change of password, so that a lost phone doesn't stay signed in. */
export const signOutElsewhere = (c: Context<RetailerEnv>, customer: Customer) => {
  const { byId, remembered } = c.var.state.sessions;
  const ownKey = getCookie(c, rememberedCookie);
  for (const session of byId.values())
    if (session.customer === customer && session !== c.var.session) session.expired = true;
  for (const [key, one] of remembered) if (one === customer && key !== ownKey) remembered.delete(key);
};

/** Deletes an account and signs it out everywhere. */
export const deleteAccount = (state: State, customer: Customer) => {
  const { sessions, world } = state;
  world.customers.splice(world.customers.indexOf(customer), 1);
  world.closedAccounts.push(customer.email);
  for (const session of sessions.byId.values()) if (session.customer === customer) delete session.customer;
  for (const [key, one] of sessions.remembered) if (one === customer) sessions.remembered.delete(key);
  if (state.visitor.customer === customer) state.visitor = {};
};

const openSession = (c: Context<RetailerEnv>, before?: Session) => {
  const { visitor } = c.var.state;
  // Shared, not copied: two calls at once may each replace the same expired session, and both need the same cart.
  const guest = before?.guest ?? structuredClone(visitor.shoppingData) ?? createEmptyShoppingData();
  c.set('session', { id: '', guest });
  if (visitor.customer) signIn(c, visitor.customer, true);
  else renewId(c);
};

// An expired session can still be renewed or ended.
const worksWhenExpired = /\/(startSession|loginUser|logout)$/;

/** Finds the caller's session by its cookie. A new caller gets a new session. */
export const withSession = createMiddleware<RetailerEnv>(async (c, next) => {
  const { byId } = c.var.state.sessions;
  const id = getCookie(c, sessionCookie) ?? '';
  const session = byId.get(id);
  if (session?.previousId && session.id === id) {
    byId.delete(session.previousId);
    delete session.previousId;
  }
  if (session?.expired && session.customer && !worksWhenExpired.test(c.req.path))
    return refuse(c, 401, {
      code: '1401',
      key: 'sessionExpired',
      message: 'Your session has expired. Please sign in again.',
    });
  if (session && !session.expired) c.set('session', session);
  else openSession(c, session);
  await next();
});
