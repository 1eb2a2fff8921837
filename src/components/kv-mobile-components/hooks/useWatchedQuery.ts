import { useState } from 'react';

/** Returns a new query object only when a watched value changes. A new function alone doesn't refetch. */
export function useWatchedQuery<QueryFn>(queryFn: QueryFn, watched: readonly unknown[]) {
  const [query, setQuery] = useState({ queryFn, watched });
  const isSame =
    watched.length === query.watched.length &&
    watched.every((value, index) => Object.is(value, query.watched[index]));
  if (!isSame) setQuery({ queryFn, watched });
  return query;
}
