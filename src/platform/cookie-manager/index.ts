import type { CookieManagerPlatform } from './types';

// Loaded at the first use: the library refuses to load where its native half is missing, as in tests.
const getManager = async () => (await import('@preeternal/react-native-cookie-manager')).default;

export const getManagedCookies: CookieManagerPlatform['getManagedCookies'] = async (url) =>
  (await getManager()).get(url);

export const setManagedCookie: CookieManagerPlatform['setManagedCookie'] = async (url, cookie) => {
  await (await getManager()).set(url, cookie);
};

export const clearManagedCookies: CookieManagerPlatform['clearManagedCookies'] = async () => {
  await (await getManager()).clearAll();
};
