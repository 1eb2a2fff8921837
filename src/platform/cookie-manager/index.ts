import { parseCookies } from './parseCookies';
import type { CookieManagerPlatform } from './types';

// Loaded at the first use: the library throws on loading where its native module is missing, such as in tests.
const getManager = async () => (await import('@preeternal/react-native-cookie-manager')).default;

// Read as one header: the library's own parser fails when one of the site's cookies is malformed.
export const getManagedCookies: CookieManagerPlatform['getManagedCookies'] = async (url) =>
  parseCookies(await (await getManager()).getCookieHeader(url));

export const setManagedCookie: CookieManagerPlatform['setManagedCookie'] = async (url, cookie) => {
  await (await getManager()).set(url, cookie);
};

export const clearManagedCookies: CookieManagerPlatform['clearManagedCookies'] = async () => {
  await (await getManager()).clearAll();
};

export const clearWebData: CookieManagerPlatform['clearWebData'] = async () => {
  await (await getManager()).clearAllStores();
};
