import { isStagingHost } from '@/core/environment/hosts';
import { deleteFromKeyStore, getFromKeyStore, saveToKeyStore } from '@/core/environment/keyStore';
import { getManagedCookies, setManagedCookie } from '@/platform/cookie-manager';
import type { ManagedCookie } from '@/platform/cookie-manager/types';
import { buildEnvironment } from '@/platform/environment';

/**
 * The app keeps the cookies of its server session itself, as one text: "a=1; b=2". Web views have cookies of their own,
 * which are copied from and to this text.
 */
export const COOKIES_KEY = 'COOKIES';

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
  /** How often they had been cleared by then. */
  clearings: number;
}

let clearings = 0;
let known = '';
let lastChange: Promise<unknown> = Promise.resolve();

/** Rises whenever the cookies are cleared, which is when one customer's session gives way to another. */
export const countClearings = (): number => clearings;

export async function readCookies(): Promise<SentCookies> {
  const before = clearings;
  const text = await getFromKeyStore(COOKIES_KEY);
  if (before === clearings) known = text;
  return { text, clearings: before };
}

/** The cookies as they were read or changed last, for those who can't wait: each request has them read. */
export const getKnownCookies = (): string => known;

/** Spares the key store once some are known: this is asked around every request. */
export const hasCookies = async (): Promise<boolean> => known !== '' || (await readCookies()).text !== '';

/** Changes wait for each other: two at a time would each save a text that lacks what the other has added. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const result = lastChange.then(change);
  lastChange = result.catch(() => {});
  return result;
}

/** Changes nothing when the cookies have been cleared since: what comes late tells of a customer who has left. */
const changeCookies = (since: number, change: (cookies: string) => string) =>
  inTurn(async () => {
    const { text } = await readCookies();
    const changed = since === clearings ? change(text) : text;
    if (changed !== text) await saveToKeyStore(COOKIES_KEY, changed);
    known = changed;
    return changed;
  });

/** Adds the cookies of a reply to those stored by now, and answers them all. */
export const storeReplyCookies = (sent: SentCookies, setCookies: readonly string[]): Promise<string> =>
  changeCookies(sent.clearings, (cookies) => mergeCookies(cookies || sent.text, setCookies));

const countClearing = () => {
  clearings += 1;
  known = '';
};

export function clearStoredCookies(): Promise<void> {
  countClearing();
  return inTurn(async () => {
    await deleteFromKeyStore(COOKIES_KEY);
    // Once more, for the requests that have read the old cookies until now.
    countClearing();
  });
}

/** Writes cookies of the app's own. One without a value is removed. */
export async function setCustomCookie(cookies: CookieMap): Promise<void> {
  await changeCookies(clearings, (stored) => {
    const all = Object.entries({ ...parseCookieString(stored), ...cookies });
    return prepareCookies(Object.fromEntries(all.filter(([, value]) => value && value !== 'NaN')));
  });
}

interface CookieVehicle {
  year?: string;
  make?: string;
  model?: string;
  engineCylinder?: string;
  vehicleId?: string;
}

const vehicleCookies = (vehicle?: CookieVehicle | null): CookieMap => ({
  preferredVehicleYear: vehicle?.year,
  preferredVehicleMake: vehicle?.make,
  preferredVehicleModel: vehicle?.model,
  preferredVehicleEngine: vehicle?.engineCylinder,
  preferredVehicleId: vehicle?.vehicleId,
});

/** What the retailer's web site wants to know of the customer. */
export const setHeaderCookies = (
  account: { profileId?: string; rewardsId?: string; userType?: string },
  /** Left out, the one in the cookies stays. */
  preferredStoreId?: string,
  vehicle?: CookieVehicle,
  vehicleCount?: string,
): Promise<void> =>
  setCustomCookie({
    profileId: account.profileId,
    rewardsId: account.rewardsId,
    userType: account.userType,
    ...(preferredStoreId && { preferredStoreId }),
    ...vehicleCookies(vehicle),
    userVehicleCount: vehicleCount,
  });

export const setVehicleCookies = (garage: {
  defaultVehicle: CookieVehicle | null;
  vehicles: readonly unknown[];
}): Promise<void> =>
  setCustomCookie({
    ...vehicleCookies(garage.defaultVehicle),
    userVehicleCount: String(garage.vehicles.length + (garage.defaultVehicle ? 1 : 0)),
  });

const withoutBotManager = (cookies: string) =>
  Object.entries(parseCookieString(cookies)).filter(([name]) => !name.includes('bm'));

/** Gives the web views the cookies of the session. */
export async function setWebViewCookies(): Promise<void> {
  const { kvUrl, webDomain, stagingAccessCookie } = buildEnvironment;
  const cookies = withoutBotManager((await readCookies()).text);
  if (stagingAccessCookie && isStagingHost(kvUrl))
    cookies.push([stagingAccessCookie.name, stagingAccessCookie.value]);
  for (const [name, value = ''] of cookies)
    await setManagedCookie(kvUrl, {
      name,
      value,
      domain: `.${webDomain.split(':')[0]}`, // cookies know no ports
      path: '/',
      version: '1',
      httpOnly: false,
      secure: kvUrl.startsWith('https:'),
    });
}

/** The same cookies, for the "Cookie" header of a web view's first page. */
export const prepareWebViewCookies = (cookies: string): string =>
  prepareCookies(Object.fromEntries(withoutBotManager(cookies)));

export const getManagerCookies = (address: string): Promise<Record<string, ManagedCookie>> =>
  getManagedCookies(address);

/** The stored cookies with those of the web views merged in, to be saved after a sign-in on a web page. */
export async function prepareCookiesFromManager(managed: Record<string, ManagedCookie>): Promise<string> {
  const values = Object.entries(managed).map(([name, { value }]) => [name, value]);
  return prepareCookies({ ...parseCookieString((await readCookies()).text), ...Object.fromEntries(values) });
}
