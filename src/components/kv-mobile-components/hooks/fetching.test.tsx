import { act, renderHook } from '@testing-library/react-native';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { useFetch } from './useFetch';
import { useInfiniteFetch } from './useInfiniteFetch';

jest.mock('@/analytics/reporting/notifyAboutError', () => ({ notifyAboutError: jest.fn() }));

/** A service whose requests the test resolves in any order. */
function createService() {
  const calls: { params: unknown; answer: (page: string) => Promise<void>; fail: () => Promise<void> }[] = [];
  const queryFn = (params?: unknown) =>
    new Promise<string>((resolve, reject) => {
      calls.push({
        params,
        answer: (page) => act(async () => resolve(page)),
        fail: () => act(async () => reject(new Error('No connection'))),
      });
    });
  return { queryFn, calls };
}

describe('useFetch', () => {
  test('a stale answer is dropped, and a failure keeps the data', async () => {
    const { queryFn, calls } = createService();
    const { result, rerender } = renderHook((watch: string) => useFetch({ queryFn, watch }), {
      initialProps: 'brakes',
    });
    rerender('batteries');
    await calls[1]!.answer('12 batteries');
    await calls[0]!.answer('40 brakes');
    expect(result.current).toMatchObject({ data: '12 batteries', loading: false });

    act(() => void result.current.refetch());
    expect(result.current.loading).toBe(true);
    await calls[2]!.fail();
    expect(result.current).toMatchObject({ data: '12 batteries', loading: false, error: expect.any(Error) });
    expect(notifyAboutError).toHaveBeenCalledWith('useFetch: {"message":"No connection"}');
  });

  test('a disabled query runs only on a refetch, and a new query function alone has no effect', async () => {
    const queries = ['old', 'new', 'newest'].map((name) => jest.fn(async () => name));
    const { result, rerender } = renderHook(
      ({ query, enabled }: { query: number; enabled: boolean }) =>
        useFetch({ queryFn: queries[query]!, enabled }),
      { initialProps: { query: 0, enabled: false } },
    );
    rerender({ query: 1, enabled: false });
    expect(result.current.loading).toBe(false);
    await act(() => result.current.refetch());
    expect(result.current.data).toBe('old');

    await act(async () => rerender({ query: 2, enabled: true }));
    expect(result.current.data).toBe('newest');
    expect(queries.map((query) => query.mock.calls.length)).toEqual([1, 0, 1]);
  });
});

test('useInfiniteFetch appends pages, and drops pages of a list that was reset', async () => {
  const { queryFn, calls } = createService();
  const { result, rerender } = renderHook(
    (vehicle: string) => useInfiniteFetch({ queryFn, watch: [vehicle], initialData: 'given' }),
    { initialProps: 'Civic' },
  );
  expect(result.current).toMatchObject({ data: ['given'], loading: true });
  await calls[0]!.answer('Civic 1');
  expect(result.current).toMatchObject({ data: ['Civic 1'], loading: false });

  // A list reports its end more than once.
  act(() => {
    void result.current.fetchNextPagedData({ page: 2 });
    void result.current.fetchNextPagedData({ page: 2 });
  });
  expect(calls.map(({ params }) => params)).toEqual([undefined, { page: 2 }]);
  await calls[1]!.answer('Civic 2');
  expect(result.current).toMatchObject({ data: ['Civic 1', 'Civic 2'], fetchingPagedData: false });

  act(() => void result.current.fetchNextPagedData({ page: 3 }));
  rerender('F-150');
  expect(result.current.fetchingPagedData).toBe(false);
  await calls[3]!.answer('F-150 1');
  await calls[2]!.answer('Civic 3');
  expect(result.current.data).toEqual(['F-150 1']);

  act(() => void result.current.fetchNextPagedData({ page: 2 }));
  await calls[4]!.fail();
  expect(result.current).toMatchObject({ data: ['F-150 1'], fetchingPagedData: false });
});
