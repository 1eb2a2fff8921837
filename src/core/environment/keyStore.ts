import { deleteSecureItem, getSecureItem, setSecureItem } from '@/platform/secure-store';

const SERVICE = 'KV_SHARED_PREFERENCES';

export const saveToKeyStore = (key: string, text: string): Promise<void> => setSecureItem(SERVICE, key, text);

/** Empty if there is no value or the phone can't read it, for example after a change of the screen lock. */
export const getFromKeyStore = (key: string): Promise<string> =>
  getSecureItem(SERVICE, key).then(
    (text) => text ?? '',
    () => '',
  );

export const deleteFromKeyStore = (key: string): Promise<void> => deleteSecureItem(SERVICE, key);
