import { useEffect, useEffectEvent, useMemo, useState } from 'react';

interface SearchOptions<Item> {
  searchList?: Item[];
  /** The searchable text of an item. Must be a stable function. */
  searchOn: (item: Item) => string;
  /** Called with the results of each query. */
  onResultsSet: (query: string, results: Item[]) => void;
}

/** Finds the items whose text contains every word of the query. */
export function useSearch<Item>({ searchList, searchOn, onResultsSet }: SearchOptions<Item>) {
  const [searchQuery, setSearchQuery] = useState('');
  const texts = useMemo(
    () => searchList?.map((item) => ({ item, text: searchOn(item).toLowerCase() })) ?? [],
    [searchList, searchOn],
  );
  const results = useMemo(() => {
    const words = searchQuery.toLowerCase().trim().split(/\s+/);
    return texts.filter(({ text }) => words.every((word) => text.includes(word))).map(({ item }) => item);
  }, [texts, searchQuery]);
  const notifyParent = useEffectEvent(() => onResultsSet(searchQuery, results));
  useEffect(() => notifyParent(), [searchQuery]);
  return { results, searchQuery, setSearchQuery };
}
