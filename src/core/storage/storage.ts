import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import type { StorageKey } from '@/core/constants';
import { createKeyValueStore } from '@/platform/key-value-store';

/**
 * For small values that aren't secret. These functions never fail: they report an error and use the fallback.
 */
const store = createKeyValueStore('storage');

function guard<Value>(access: () => Value, fallback: Value): Value {
  try {
    return access();
  } catch (error) {
    notifyAboutError(error);
    return fallback;
  }
}

/** The fallback is only for errors. Without a stored value the result is undefined. */
export const getItem = async (key: StorageKey, fallback?: string): Promise<string | undefined> =>
  guard(() => store.getString(key), fallback);

export const setItem = async (key: StorageKey, text: string): Promise<void> =>
  guard(() => store.set(key, text), undefined);

export const removeItem = async (key: StorageKey): Promise<void> => guard(() => store.remove(key), undefined);

/** An empty list counts as missing. */
export async function getArray<Item>(key: StorageKey, fallback: Item[]): Promise<Item[]> {
  const text = await getItem(key, '');
  if (!text) return fallback;
  const list = guard<Item[] | null>(() => JSON.parse(text), null);
  return list?.length ? list : fallback;
}

/** An empty list is ignored. Use `removeItem` to clear the stored one. */
export const setArray = async (key: StorageKey, list: readonly unknown[]): Promise<void> => {
  if (list.length > 0) await setItem(key, JSON.stringify(list));
};
