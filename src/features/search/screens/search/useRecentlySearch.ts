import { useEffect, useState } from 'react';
import { STORAGE_KEYS } from '@/core/constants';
import { getArray, removeItem, setArray } from '@/core/storage/storage';
import { useLatest } from '@/platform/press/useLatest';
import { keepFocus } from '@/platform/screen-reader';

const MAX_TERMS = 4;

const read = () => getArray<string>(STORAGE_KEYS.RECENTLY_SEARCHED, []);

/** The latest searches, newest first, with functions to add a term, to clear the list and to remove a term. */
export function useRecentlySearch() {
  const [terms, setTerms] = useState<readonly string[]>([]);
  const latestRef = useLatest(terms);
  useEffect(() => {
    void read().then(setTerms);
  }, []);

  async function add(term: string) {
    const storedTerms = await read();
    if (storedTerms.includes(term)) return;
    const next = [term, ...storedTerms].slice(0, MAX_TERMS);
    await setArray(STORAGE_KEYS.RECENTLY_SEARCHED, next);
    setTerms(next);
  }

  async function replace(next: readonly string[]) {
    const restoreFocus = keepFocus();
    latestRef.current = next;
    setTerms(next);
    restoreFocus();
    // Storing an empty list would leave the old one, so that is removed first.
    await removeItem(STORAGE_KEYS.RECENTLY_SEARCHED);
    await setArray(STORAGE_KEYS.RECENTLY_SEARCHED, next);
  }

  const remove = (term: string) => replace(latestRef.current.filter((item) => item !== term));
  return [terms, add, () => replace([]), remove] as const;
}
