import { useCallback, useEffect, useReducer, useRef, useState } from 'react';
import { serializeError } from '@/analytics/reporting/errorText';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { latestOnly } from '@/core/latestOnly';
import { mergeState } from './mergeState';
import { useWatchedQuery } from './useWatchedQuery';

interface InfiniteFetchOptions<Page, PageParams> {
  /** Called without parameters for the first page. */
  queryFn: (params?: PageParams) => Promise<Page>;
  /** The list is reset when one of these changes. */
  watch?: readonly unknown[];
  enabled?: boolean;
  initialData?: Page;
}

interface InfiniteFetchState<Page> {
  /** The pages so far, oldest first. */
  data: Page[];
  loading: boolean;
  fetchingPagedData: boolean;
  error?: unknown;
}

const report = (error: unknown) => notifyAboutError(`useFetch: ${serializeError(error)}`);

/** Fetches a list page by page. Pages of a list that was reset are dropped. */
export function useInfiniteFetch<Page, PageParams extends object>({
  queryFn,
  watch = [],
  enabled = true,
  initialData,
}: InfiniteFetchOptions<Page, PageParams>) {
  const [state, change] = useReducer(mergeState<InfiniteFetchState<Page>>, {
    data: initialData === undefined ? [] : [initialData],
    loading: false,
    fetchingPagedData: false,
  });
  const isFetchingPage = useRef(false);
  const [startList] = useState(latestOnly);
  const [startPage] = useState(latestOnly);
  const query = useWatchedQuery(queryFn, [...watch, enabled]);

  const fetchFirstPage = useCallback(async () => {
    const isLatest = startList();
    startPage(); // drops the page that is still in flight
    isFetchingPage.current = false;
    change({ loading: true, fetchingPagedData: false, error: undefined });
    try {
      const page = await query.queryFn();
      if (isLatest()) change({ data: [page], loading: false });
    } catch (error) {
      if (isLatest()) change({ error, loading: false });
      report(error);
    }
  }, [query, startList, startPage]);

  useEffect(() => {
    if (enabled) void fetchFirstPage();
  }, [enabled, fetchFirstPage]);

  const fetchNextPagedData = useCallback(
    async (params = {} as PageParams) => {
      // A list requests the next page each time its end comes into view.
      if (isFetchingPage.current) return;
      const isLatest = startPage();
      isFetchingPage.current = true;
      change({ fetchingPagedData: true, error: undefined });
      try {
        const page = await query.queryFn(params);
        if (isLatest()) change(({ data }) => ({ data: [...data, page], fetchingPagedData: false }));
      } catch (error) {
        if (isLatest()) change({ error, fetchingPagedData: false });
        report(error);
      }
      if (isLatest()) isFetchingPage.current = false;
    },
    [query, startPage],
  );

  return { ...state, fetchNextPagedData };
}
