import { isStagingHost } from '@/core/environment/hosts';
import { getManagedCookies, setManagedCookie } from '@/platform/cookie-manager';
import type { ManagedCookie } from '@/platform/cookie-manager/types';
import { buildEnvironment } from '@/platform/environment';
import { changeCookies, parseCookieString, prepareCookies, readCookies } from './cookies';

const withoutBotManager = (cookies: string) =>
  Object.entries(parseCookieString(cookies)).filter(([name]) => !name.includes('bm'));

/** Copies the session's cookies to the web views. */
export async function setWebViewCookies(): Promise<void> {
  const { kvUrl, webDomain, stagingAccessCookie } = buildEnvironment;
  const cookies = withoutBotManager((await readCookies()).text);
  if (stagingAccessCookie && isStagingHost(kvUrl))
    cookies.push([stagingAccessCookie.name, stagingAccessCookie.value]);
  const settings = {
    domain: `.${webDomain.split(':')[0]}`, // a cookie's domain has no port
    path: '/',
    version: '1',
    httpOnly: false,
    secure: kvUrl.startsWith('https:'),
  };
  // In parallel: the phone writes to disk for each cookie, and the customer waits for the page.
  await Promise.all(
    cookies.map(([name, value = '']) =>
      // The phone rejects the names of some cookies. The session works without them.
      setManagedCookie(kvUrl, { ...settings, name, value }).catch(() => {}),
    ),
  );
}

/** The same cookies for the `Cookie` header of a web view's first request. */
export const prepareWebViewCookies = (cookies: string): string =>
  prepareCookies(Object.fromEntries(withoutBotManager(cookies)));

export const getManagerCookies = (address: string): Promise<Record<string, ManagedCookie>> =>
  getManagedCookies(address);

/** Copies the web views' cookies back after a sign-in on a web page. */
export const saveManagerCookies = (managed: Record<string, ManagedCookie>): Promise<string> =>
  changeCookies((cookies) => {
    const values = Object.entries(managed).map(([name, { value }]) => [name, value]);
    return prepareCookies({ ...parseCookieString(cookies), ...Object.fromEntries(values) });
  });
