import { deleteFromKeyStore, getFromKeyStore, saveToKeyStore } from './keyStore';

/**
 * A value in the phone's key store that survives a restart of the app. It never fails: the checkout must also work when
 * the key store doesn't.
 */
export function createStoredValue<Content>(key: string) {
  /** Undefined until the value was loaded or changed. */
  let loaded: { content?: Content } | undefined;

  return {
    save: (content: Content): Promise<void> => {
      loaded = { content };
      return saveToKeyStore(key, JSON.stringify(content)).catch(() => {});
    },
    clear: (): Promise<void> => {
      loaded = {};
      return deleteFromKeyStore(key).catch(() => {});
    },
    /** Without waiting. Undefined before the first `load`. */
    getLoaded: () => loaded?.content,
    load: async (): Promise<Content | undefined> => {
      const text = loaded ? '' : await getFromKeyStore(key);
      loaded ??= text ? { content: JSON.parse(text) as Content } : {};
      return loaded.content;
    },
  };
}
