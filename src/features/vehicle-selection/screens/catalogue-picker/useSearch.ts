import { useCallback, useState } from 'react';
import { useDebouncedState } from '@/components/kv-mobile-components/hooks/useDebouncedState';
import type { SectionTitle } from './state/sections';

/** What the customer types, and the filter, which waits until they pause or finish. Neither counts in another section. */
export function useSearch(section: SectionTitle) {
  const [typed, settled, setTyped] = useDebouncedState({ section, text: '' });
  const [finished, setFinished] = useState(typed);
  const textOf = (search: typeof typed) => (search.section === section ? search.text : '');
  return {
    searchText: textOf(typed),
    filterText: textOf(finished === typed ? typed : settled),
    setSearchText: useCallback((text: string) => setTyped({ section, text }), [section, setTyped]),
    finishSearch: () => setFinished(typed),
  };
}
