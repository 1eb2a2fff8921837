import { deleteFromKeyStore, getFromKeyStore, saveToKeyStore } from './keyStore';

/** Something of the customer that outlives the app. Trouble with the phone's key store keeps nobody from buying. */
export const createRecord = <Content>(key: string) => ({
  keep: (content: Content): Promise<void> => saveToKeyStore(key, JSON.stringify(content)).catch(() => {}),
  forget: (): Promise<void> => deleteFromKeyStore(key).catch(() => {}),
  recall: async (): Promise<Content | undefined> => {
    const text = await getFromKeyStore(key);
    return text ? (JSON.parse(text) as Content) : undefined;
  },
});
