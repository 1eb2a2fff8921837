import type { KeyValueStorePlatform } from './types';

export const createKeyValueStore: KeyValueStorePlatform['createKeyValueStore'] = (id) => ({
  getString: (key) => localStorage.getItem(`${id}\\${key}`) ?? undefined,
  set: (key, value) => localStorage.setItem(`${id}\\${key}`, value),
  remove: (key) => localStorage.removeItem(`${id}\\${key}`),
});
