import { useEffect, useEffectEvent, useMemo, useState } from 'react';

interface SearchOptions<Item> {
  searchList?: Item[];
  /** What an item can be found by. Stays the same function. */
  searchOn: (item: Item) => string;
  /** Told what each query has found. */
  onResultsSet: (query: string, results: Item[]) => void;
}

/** Finds the items that have every word of the query somewhere in their text. */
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
  const tell = useEffectEvent(() => onResultsSet(searchQuery, results));
  useEffect(() => tell(), [searchQuery]);
  return { results, searchQuery, setSearchQuery };
}
