import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { createKeyValueStore } from '@/platform/key-value-store';

const store = createKeyValueStore('content');
const read = new Map<string, unknown>();

/** Stores content for the next start of the app. */
export function cacheContent(name: string, content: object): void {
  read.set(name, content);
  try {
    store.set(name, JSON.stringify(content));
  } catch (error) {
    notifyAboutError(error);
  }
}

/** Synchronous, so that the content is there for the first render. */
export function getCachedContent<Content>(name: string): Content | undefined {
  if (!read.has(name))
    try {
      const text = store.getString(name);
      read.set(name, text ? JSON.parse(text) : undefined);
    } catch (error) {
      read.set(name, undefined);
      notifyAboutError(error);
    }
  return read.get(name) as Content | undefined;
}
