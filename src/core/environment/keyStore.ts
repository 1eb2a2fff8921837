import { deleteSecureItem, getSecureItem, setSecureItem } from '@/platform/secure-store';

const SERVICE = 'KV_SHARED_PREFERENCES';

export const saveToKeyStore = (key: string, text: string): Promise<void> => setSecureItem(SERVICE, key, text);

/** Empty when the key holds nothing. */
export const getFromKeyStore = async (key: string): Promise<string> =>
  (await getSecureItem(SERVICE, key)) ?? '';

export const deleteFromKeyStore = (key: string): Promise<void> => deleteSecureItem(SERVICE, key);
