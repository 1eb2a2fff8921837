import { deleteFromKeyStore, getFromKeyStore, saveToKeyStore } from '@/core/environment/keyStore';
import { changeCustomer, countCustomers, guardCustomer } from '@/core/session/guardCustomer';
import { createQueue } from '@/core/createQueue';

/**
 * The app keeps the cookies of its server session itself, as one text: "a=1; b=2". Web views have cookies of their own,
 * which are copied from and to this text.
 */
export const COOKIES_KEY = 'COOKIES';

/** Names the server session. */
const SESSION = 'JSESSIONID';

export type CookieMap = Record<string, string | undefined>;

const splitPair = (pair: string): [name: string, value: string] => {
  const [name = '', ...value] = pair.split('=');
  return [name, value.join('=')];
};

/** The cookies of a reply. One text may hold several, joined by ", ", which the dates in them contain as well. */
export const cookieParser = (setCookies: readonly string[]): CookieMap =>
  Object.fromEntries(
    setCookies
      .flatMap((text) => text.split(/, (?=[^\s;,=]+=)/))
      .map((cookie) => splitPair(cookie.split(';')[0] ?? ''))
      .filter(([name]) => name),
  );

export const parseCookieString = (cookies = ''): CookieMap =>
  Object.fromEntries(cookies ? cookies.split('; ').map(splitPair) : []);

export const prepareCookies = (cookies: CookieMap): string =>
  Object.entries(cookies)
    .map(([name, value = '']) => `${name}=${value}`)
    .join('; ');

export const mergeCookies = (cookies: string, setCookies: readonly string[]): string =>
  prepareCookies({ ...parseCookieString(cookies), ...cookieParser(setCookies) });

/** The cookies as a request took them along. */
export interface SentCookies {
  text: string;
  /** Whose they are, by `countCustomers`. */
  customer: number;
}

/** What the requests of this run carry. The key store only hands it on to the next run. */
let held: string | undefined;
const enqueue = createQueue();
/** The customer who is signing out, by `countCustomers`. */
let leaving: number | undefined;

export async function readCookies(): Promise<SentCookies> {
  const stored = held ?? (await getFromKeyStore(COOKIES_KEY));
  held ??= stored;
  return { text: held, customer: countCustomers() };
}

/** The same for those who can't wait: each request has them read. */
export const getKnownCookies = (): string => held ?? '';

export const hasCookies = async (): Promise<boolean> => (await readCookies()).text !== '';

/** On a phone that can't keep them the shop works until it is closed. */
function keepCookies(cookies: string): Promise<void> {
  held = cookies;
  return enqueue(() =>
    held && leaving !== countCustomers()
      ? saveToKeyStore(COOKIES_KEY, held)
      : deleteFromKeyStore(COOKIES_KEY),
  ).catch(() => {});
}

/** Changes the cookies as they are at that moment, so that no change undoes another. Answers them all. */
export async function changeCookies(change: (cookies: string) => string): Promise<string> {
  await readCookies();
  const changed = change(held ?? '');
  if (changed !== held) await keepCookies(changed);
  return changed;
}

/**
 * For somebody who is signing out: their last requests still carry the cookies, but the next run of the app doesn't find
 * them, should this one end before the back end has answered.
 */
export async function stopKeepingCookies(): Promise<void> {
  const { text, customer } = await readCookies();
  leaving = customer;
  await keepCookies(text);
}

/** Ends the session on this side. What comes late from it writes no cookies any more. */
export function clearStoredCookies(): Promise<void> {
  changeCustomer();
  return keepCookies('');
}

/**
 * Adds the cookies of a reply to those stored by now. It changes only the session that it was sent in, else a late one
 * would replace the session in use; one that was sent to open a session does replace it.
 */
export const storeReplyCookies = (
  sent: SentCookies,
  setCookies: readonly string[],
  opensSession = false,
): Promise<string> =>
  changeCookies((cookies) => {
    if (sent.customer !== countCustomers()) return cookies;
    const current = parseCookieString(cookies)[SESSION];
    const isOfAnother = !!current && current !== parseCookieString(sent.text)[SESSION];
    return isOfAnother && !opensSession ? cookies : mergeCookies(cookies || sent.text, setCookies);
  });

/** The session in which somebody has signed in is the one in use from then on, whatever has come in between. */
export const storeSignInCookies = (sent: SentCookies, setCookies: readonly string[]): Promise<string> =>
  changeCookies((cookies) => {
    const session = parseCookieString(sent.text)[SESSION];
    const own = session ? { [SESSION]: session } : {};
    return mergeCookies(prepareCookies({ ...parseCookieString(cookies), ...own }), setCookies);
  });

/** Writes cookies of the app's own. One without a value is removed. */
export async function setCustomCookie(cookies: CookieMap): Promise<void> {
  const customer = guardCustomer();
  await changeCookies((stored) => {
    if (customer.hasChanged()) return stored;
    const all = Object.entries({ ...parseCookieString(stored), ...cookies });
    return prepareCookies(Object.fromEntries(all.filter(([, value]) => value && value !== 'NaN')));
  });
}
