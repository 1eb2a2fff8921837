import { useCallback, useEffect, useReducer, useState } from 'react';
import { serializeError } from '@/analytics/reporting/errorText';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { latestOnly } from '@/core/latestOnly';
import { mergeState } from './mergeState';
import { useWatchedQuery } from './useWatchedQuery';

interface FetchOptions<Data> {
  queryFn: () => Promise<Data>;
  /** The query runs again when this changes. */
  watch?: unknown;
  enabled?: boolean;
}

interface FetchState<Data> {
  data?: Data;
  loading: boolean;
  /** The last failure, even after a later success. */
  error?: unknown;
}

/** Fetches as soon as it is enabled, and keeps only the latest result. */
export function useFetch<Data>({ queryFn, watch, enabled = true }: FetchOptions<Data>) {
  const [state, change] = useReducer(mergeState<FetchState<Data>>, { loading: enabled });
  const [dropPrevious] = useState(latestOnly);
  const query = useWatchedQuery(queryFn, [watch, enabled]);

  const refetch = useCallback(async () => {
    const isLatest = dropPrevious();
    change({ loading: true });
    try {
      const data = await query.queryFn();
      if (isLatest()) change({ data, loading: false });
    } catch (error) {
      if (isLatest()) change({ error, loading: false });
      notifyAboutError(`useFetch: ${serializeError(error)}`);
    }
  }, [query, dropPrevious]);

  useEffect(() => {
    if (enabled) void refetch();
  }, [enabled, refetch]);

  return { data: state.data, loading: state.loading, error: state.error, refetch };
}
