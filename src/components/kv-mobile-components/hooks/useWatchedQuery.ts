import { useState } from 'react';

/** A query as it stood when a watched value last changed: a new function alone doesn't make a new query. */
export function useWatchedQuery<QueryFn>(queryFn: QueryFn, watched: readonly unknown[]) {
  const [query, setQuery] = useState({ queryFn, watched });
  const isSame =
    watched.length === query.watched.length &&
    watched.every((value, index) => Object.is(value, query.watched[index]));
  if (!isSame) setQuery({ queryFn, watched });
  return query;
}
