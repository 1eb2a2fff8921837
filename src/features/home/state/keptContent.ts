import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { createKeyValueStore } from '@/platform/key-value-store';
import type { CSContentEntry } from './contentRecords';

interface KeptContent {
  /** As the editors have written it, for all customers. */
  entry: CSContentEntry;
  /** Of the customer who saw it. */
  segments: readonly string[];
  isLoggedIn: boolean;
}

const store = createKeyValueStore('content');
const read = new Map<string, KeptContent | undefined>();

export function keepContent(type: string, content: KeptContent): void {
  read.set(type, content);
  try {
    store.set(type, JSON.stringify(content));
  } catch (error) {
    notifyAboutError(error);
  }
}

/** Answers at once, so that it is there for the first picture. */
export function recallContent(type: string): KeptContent | undefined {
  if (!read.has(type))
    try {
      const text = store.getString(type);
      read.set(type, text ? (JSON.parse(text) as KeptContent) : undefined);
    } catch (error) {
      read.set(type, undefined);
      notifyAboutError(error);
    }
  return read.get(type);
}
