import { deleteFromKeyStore, getFromKeyStore, saveToKeyStore } from '@/core/environment/keyStore';
import { type CustomerGuard, guardCustomer, markCustomerChanged } from '@/core/session/guardCustomer';
import { createQueue } from '@/core/createQueue';

/**
 * The app stores the cookies of its server session itself, as one text: "a=1; b=2". Web views have their own cookies,
 * which are copied from and to this text.
 */
export const COOKIES_KEY = 'COOKIES';

const SESSION_COOKIE = 'JSESSIONID';

export type CookieMap = Record<string, string | undefined>;

const splitPair = (pair: string): [name: string, value: string] => {
  const [name = '', ...value] = pair.split('=');
  return [name, value.join('=')];
};

/** Parses the `set-cookie` headers of a reply. One header may hold several cookies, joined by ", ". Dates contain ", " too. */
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

/** The cookies that a request was sent with. */
export interface SentCookies {
  text: string;
  customer: CustomerGuard;
}

/** The cookies in use. The key store only passes them on to the next start of the app. */
let current: string | undefined;
const enqueue = createQueue();
/** The customer who is signing out. */
let leavingCustomer: CustomerGuard | undefined;

export async function readCookies(): Promise<SentCookies> {
  const stored = current ?? (await getFromKeyStore(COOKIES_KEY));
  current ??= stored;
  return { text: current, customer: guardCustomer() };
}

/** Without waiting for the key store. Every request reads the cookies, so they are known after the first one. */
export const getKnownCookies = (): string => current ?? '';

export const hasCookies = async (): Promise<boolean> => (await readCookies()).text !== '';

/** Never fails: on a phone that can't store the cookies, the session lasts until the app is closed. */
function storeCookies(cookies: string): Promise<void> {
  current = cookies;
  return enqueue(() => {
    const isSigningOut = !!leavingCustomer && !leavingCustomer.hasChanged();
    return current && !isSigningOut ? saveToKeyStore(COOKIES_KEY, current) : deleteFromKeyStore(COOKIES_KEY);
  }).catch(() => {});
}

/** Resolves to all cookies. `change` gets the latest ones, so that parallel changes don't undo each other. */
export async function changeCookies(change: (cookies: string) => string): Promise<string> {
  await readCookies();
  const changedCookies = change(current ?? '');
  if (changedCookies !== current) await storeCookies(changedCookies);
  return changedCookies;
}

/**
 * Called when a sign-out begins. The sign-out request still needs the cookies, but they leave the key store at once: the
 * app may be closed before the back end has answered.
 */
export async function removeCookiesFromKeyStore(): Promise<void> {
  const { text, customer } = await readCookies();
  leavingCustomer = customer;
  await storeCookies(text);
}

/** Ends the session in the app. Late replies of that session can't write cookies any more. */
export function clearStoredCookies(): Promise<void> {
  markCustomerChanged();
  return storeCookies('');
}

/**
 * Merges the cookies of a reply into the current ones. A late reply of another session is ignored, unless its request was
 * sent to open a session.
 */
export const storeReplyCookies = (
  sentCookies: SentCookies,
  setCookies: readonly string[],
  mayReplaceSession = false,
): Promise<string> =>
  changeCookies((cookies) => {
    if (sentCookies.customer.hasChanged()) return cookies;
    const session = parseCookieString(cookies)[SESSION_COOKIE];
    const isOtherSession = !!session && session !== parseCookieString(sentCookies.text)[SESSION_COOKIE];
    return isOtherSession && !mayReplaceSession
      ? cookies
      : mergeCookies(cookies || sentCookies.text, setCookies);
  });

/** The session in which the customer signed in becomes the current one, even if another was opened meanwhile. */
export const storeSignInCookies = (
  sentCookies: SentCookies,
  setCookies: readonly string[],
): Promise<string> =>
  changeCookies((cookies) => {
    const session = parseCookieString(sentCookies.text)[SESSION_COOKIE];
    const sessionCookie = session ? { [SESSION_COOKIE]: session } : {};
    return mergeCookies(prepareCookies({ ...parseCookieString(cookies), ...sessionCookie }), setCookies);
  });

/** Writes the app's own cookies. A cookie without a value is removed. */
export async function setCustomCookie(cookies: CookieMap): Promise<void> {
  const customer = guardCustomer();
  await changeCookies((stored) => {
    if (customer.hasChanged()) return stored;
    const entries = Object.entries({ ...parseCookieString(stored), ...cookies });
    return prepareCookies(Object.fromEntries(entries.filter(([, value]) => value && value !== 'NaN')));
  });
}
