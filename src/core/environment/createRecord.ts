import { deleteFromKeyStore, getFromKeyStore, saveToKeyStore } from './keyStore';

/** Something of the customer that outlives the app. Trouble with the phone's key store keeps nobody from buying. */
export function createRecord<Content>(key: string) {
  /** What it holds since it was first asked for or changed: the key store may take its time, or fail. */
  let known: { content?: Content } | undefined;

  return {
    keep: (content: Content): Promise<void> => {
      known = { content };
      return saveToKeyStore(key, JSON.stringify(content)).catch(() => {});
    },
    forget: (): Promise<void> => {
      known = {};
      return deleteFromKeyStore(key).catch(() => {});
    },
    /** To be asked once it was recalled. */
    peek: () => known?.content,
    recall: async (): Promise<Content | undefined> => {
      const text = known ? '' : await getFromKeyStore(key);
      known ??= text ? { content: JSON.parse(text) as Content } : {};
      return known.content;
    },
  };
}
