import { useCallback, useEffect, useReducer, useState } from 'react';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { toFailureText } from '@/analytics/reporting/toFailureText';
import { numberRuns } from '@/core/numberRuns';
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

/** Fetches once it is enabled, and keeps what the newest run has brought. */
export function useFetch<Data>({ queryFn, watch, enabled = true }: FetchOptions<Data>) {
  const [state, change] = useReducer(mergeState<FetchState<Data>>, { loading: enabled });
  const [startRun] = useState(numberRuns);
  const query = useWatchedQuery(queryFn, [watch, enabled]);

  const refetch = useCallback(async () => {
    const isNewest = startRun();
    change({ loading: true });
    try {
      const data = await query.queryFn();
      if (isNewest()) change({ data, loading: false });
    } catch (error) {
      if (isNewest()) change({ error, loading: false });
      notifyAboutError(`useFetch: ${toFailureText(error)}`);
    }
  }, [query, startRun]);

  useEffect(() => {
    if (enabled) void refetch();
  }, [enabled, refetch]);

  return { data: state.data, loading: state.loading, error: state.error, refetch };
}
