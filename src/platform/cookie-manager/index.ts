import CookieManager from '@preeternal/react-native-cookie-manager';
import type { CookieManagerPlatform } from './types';

export const getManagedCookies: CookieManagerPlatform['getManagedCookies'] = (url) => CookieManager.get(url);

export const setManagedCookie: CookieManagerPlatform['setManagedCookie'] = async (url, cookie) => {
  await CookieManager.set(url, cookie);
};

export const clearManagedCookies: CookieManagerPlatform['clearManagedCookies'] = async () => {
  await CookieManager.clearAll();
};
