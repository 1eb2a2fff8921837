import { deleteSecureItem, getSecureItem, setSecureItem } from '@/platform/secure-store';

const SERVICE = 'KV_SHARED_PREFERENCES';

export const saveToKeyStore = (key: string, text: string): Promise<void> => setSecureItem(SERVICE, key, text);

/** Empty when the key holds nothing, and when the phone can't read it: after a change of its lock, for example. */
export const getFromKeyStore = (key: string): Promise<string> =>
  getSecureItem(SERVICE, key).then(
    (text) => text ?? '',
    () => '',
  );

export const deleteFromKeyStore = (key: string): Promise<void> => deleteSecureItem(SERVICE, key);
