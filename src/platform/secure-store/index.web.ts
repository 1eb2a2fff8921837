import type { SecureStorePlatform } from './types';

/**
 * NOT SECURE: a browser has no secure storage, and every script of the page can read these values. At least the session
 * ends with its tab.
 */
const storeOf = (key: string) => (key === 'COOKIES' ? sessionStorage : localStorage);

export const getSecureItem: SecureStorePlatform['getSecureItem'] = async (service, key) =>
  storeOf(key).getItem(`${service}\\${key}`);

export const setSecureItem: SecureStorePlatform['setSecureItem'] = async (service, key, value) =>
  storeOf(key).setItem(`${service}\\${key}`, value);

export const deleteSecureItem: SecureStorePlatform['deleteSecureItem'] = async (service, key) =>
  storeOf(key).removeItem(`${service}\\${key}`);
