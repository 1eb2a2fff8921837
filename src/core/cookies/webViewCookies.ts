import { isStagingHost } from '@/core/environment/hosts';
import { getManagedCookies, setManagedCookie } from '@/platform/cookie-manager';
import type { ManagedCookie } from '@/platform/cookie-manager/types';
import { buildEnvironment } from '@/platform/environment';
import { changeCookies, parseCookieString, prepareCookies, readCookies } from './cookies';

const withoutBotManager = (cookies: string) =>
  Object.entries(parseCookieString(cookies)).filter(([name]) => !name.includes('bm'));

/** Gives the web views the cookies of the session. */
export async function setWebViewCookies(): Promise<void> {
  const { kvUrl, webDomain, stagingAccessCookie } = buildEnvironment;
  const cookies = withoutBotManager((await readCookies()).text);
  if (stagingAccessCookie && isStagingHost(kvUrl))
    cookies.push([stagingAccessCookie.name, stagingAccessCookie.value]);
  const settings = {
    domain: `.${webDomain.split(':')[0]}`, // cookies know no ports
    path: '/',
    version: '1',
    httpOnly: false,
    secure: kvUrl.startsWith('https:'),
  };
  // All at once: a phone writes its store to disk before it answers, and the customer waits for the page.
  await Promise.all(
    cookies.map(([name, value = '']) =>
      // It refuses some names that the web site gives. The session doesn't hang on those.
      setManagedCookie(kvUrl, { ...settings, name, value }).catch(() => {}),
    ),
  );
}

/** The same cookies, for the "Cookie" header of a web view's first page. */
export const prepareWebViewCookies = (cookies: string): string =>
  prepareCookies(Object.fromEntries(withoutBotManager(cookies)));

export const getManagerCookies = (address: string): Promise<Record<string, ManagedCookie>> =>
  getManagedCookies(address);

/** Takes over the cookies of the web views after a sign-in on a web page. */
export const saveManagerCookies = (managed: Record<string, ManagedCookie>): Promise<string> =>
  changeCookies((cookies) => {
    const values = Object.entries(managed).map(([name, { value }]) => [name, value]);
    return prepareCookies({ ...parseCookieString(cookies), ...Object.fromEntries(values) });
  });
