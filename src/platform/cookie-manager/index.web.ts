import { parseCookies } from './parseCookies';
import type { CookieManagerPlatform } from './types';

/** The page's own cookies, which its frames get too. Plain Node has no page, and keeps none. */
const page = () => globalThis.document ?? { cookie: '' };

/** Cookies don't care for ports. */
const isOwn = (url: string) => new URL(url).hostname === globalThis.location?.hostname;

export const getManagedCookies: CookieManagerPlatform['getManagedCookies'] = async (url) =>
  parseCookies(isOwn(url) ? page().cookie : '');

/** Cookies of other sites are none of a page's business. Those of its own stay with its own host, whatever `domain` says. */
export const setManagedCookie: CookieManagerPlatform['setManagedCookie'] = async (url, cookie) => {
  if (!isOwn(url)) throw new Error(`A page can't set cookies for "${url}".`);
  const expires = cookie.expires ? `; expires=${new Date(cookie.expires).toUTCString()}` : '';
  const secure = cookie.secure ? '; secure' : '';
  page().cookie = `${cookie.name}=${cookie.value}; path=${cookie.path ?? '/'}${expires}${secure}`;
};

export const clearManagedCookies: CookieManagerPlatform['clearManagedCookies'] = async () => {
  for (const pair of page().cookie.split('; ')) page().cookie = `${pair.split('=')[0]}=; path=/; max-age=0`;
};

/** What else its frames keep lies beside the app's own. */
export const clearWebData: CookieManagerPlatform['clearWebData'] = clearManagedCookies;
