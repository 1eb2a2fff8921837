import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import type { StorageKey } from '@/core/constants';
import { createKeyValueStore } from '@/platform/key-value-store';

/**
 * Small values that outlive the app and are no secret. Storage never fails towards its caller: trouble is reported, and
 * the fallback stands in.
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

/** The fallback is for a failing store only: a key that holds nothing gives `undefined`. */
export const getItem = async (key: StorageKey, fallback?: string): Promise<string | undefined> =>
  guard(() => store.getString(key), fallback);

export const setItem = async (key: StorageKey, text: string): Promise<void> =>
  guard(() => store.set(key, text), undefined);

export const removeItem = async (key: StorageKey): Promise<void> => guard(() => store.remove(key), undefined);

/** An empty list counts as none. */
export async function getArray<Item>(key: StorageKey, fallback: Item[]): Promise<Item[]> {
  const text = await getItem(key, '');
  if (!text) return fallback;
  const list = guard<Item[] | null>(() => JSON.parse(text), null);
  return list?.length ? list : fallback;
}

/** An empty list leaves the stored one as it was; to empty the key, remove it. */
export const setArray = async (key: StorageKey, list: readonly unknown[]): Promise<void> => {
  if (list.length > 0) await setItem(key, JSON.stringify(list));
};
