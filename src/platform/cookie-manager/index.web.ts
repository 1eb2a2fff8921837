import { parseCookies } from './parseCookies';
import type { CookieManagerPlatform } from './types';

/** The page's own cookies, which its frames share. Tests in plain Node have no page and keep no cookies. */
const page = () => globalThis.document ?? { cookie: '' };

/** All ports of a host share their cookies. */
const isOwn = (url: string) => new URL(url).hostname === globalThis.location?.hostname;

export const getManagedCookies: CookieManagerPlatform['getManagedCookies'] = async (url) =>
  parseCookies(isOwn(url) ? page().cookie : '');

/** A page can set cookies only for its own host, so `domain` is ignored. */
export const setManagedCookie: CookieManagerPlatform['setManagedCookie'] = async (url, cookie) => {
  if (!isOwn(url)) throw new Error(`A page can't set cookies for "${url}".`);
  const expires = cookie.expires ? `; expires=${new Date(cookie.expires).toUTCString()}` : '';
  const secure = cookie.secure ? '; secure' : '';
  page().cookie = `${cookie.name}=${cookie.value}; path=${cookie.path ?? '/'}${expires}${secure}`;
};

export const clearManagedCookies: CookieManagerPlatform['clearManagedCookies'] = async () => {
  for (const pair of page().cookie.split('; ')) page().cookie = `${pair.split('=')[0]}=; path=/; max-age=0`;
};

/** Clears only the cookies: other data of framed pages is in the same storage as the app's own. */
export const clearWebData: CookieManagerPlatform['clearWebData'] = clearManagedCookies;
