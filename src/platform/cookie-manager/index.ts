import { parseCookies } from './parseCookies';
import type { CookieManagerPlatform } from './types';

// Loaded at the first use: the library refuses to load where its native half is missing, as in tests.
const getManager = async () => (await import('@preeternal/react-native-cookie-manager')).default;

// As one text: where the library takes them apart, a single odd one of the site's has it fail.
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
