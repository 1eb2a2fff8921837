import { act, renderHook } from '@testing-library/react-native';
import { postQuery } from '@/core/http/requests';
import { useCustomerLookup } from './useCustomerLookup';

jest.mock('@/core/http/requests', () => ({ postQuery: jest.fn() }));
jest.mock('@/analytics/reporting/notifyAboutError', () => ({ notifyAboutError: () => {} }));

const form = { lastName: 'Novak', phoneNumber: '(402) 555-0177', postalCode: '68104', email: '' };
const page = (...ids: string[]) => ({ totalCount: 3, customers: ids.map((rewardsId) => ({ rewardsId })) });
const answer = (reply: object) => jest.mocked(postQuery).mockResolvedValueOnce(reply);
const askedPages = () => jest.mocked(postQuery).mock.calls.map(([url]) => /pageNumber=(\d)/.exec(url)?.[1]);

const start = async () => {
  jest.mocked(postQuery).mockReset();
  const { result } = renderHook(useCustomerLookup);
  answer(page('1'));
  await act(() => result.current.onSearchSubmit(form));
  const getRewardsIds = () => result.current.matches.map(({ rewardsId }) => rewardsId);
  return { lookup: () => result.current, getRewardsIds };
};

test('each page is requested once, and a new search after a failed page starts at page 1', async () => {
  const { lookup, getRewardsIds } = await start();
  answer(page('2'));
  await act(async () => lookup().fetchMoreMatches());
  expect(getRewardsIds()).toEqual(['1', '2']);
  expect(lookup().state).toBe('LOOKUP_SUCCESS_MULTI_RESULT');

  jest.mocked(postQuery).mockRejectedValueOnce(new Error('Network Error'));
  await act(async () => lookup().fetchMoreMatches());
  expect(lookup().state).toBe('LOOKUP_FAILURE');

  answer(page('1'));
  await act(() => lookup().onSearchSubmit(form));
  expect(getRewardsIds()).toEqual(['1']);
  expect(askedPages()).toEqual(['1', '2', '3', '1']);
});

test('clearing the results also drops a page in flight', async () => {
  const { lookup, getRewardsIds } = await start();
  answer(page('2'));
  await act(async () => {
    lookup().fetchMoreMatches();
    lookup().cleanupSearchResults();
  });
  expect(getRewardsIds()).toEqual([]);
  expect(lookup().isSearching).toBe(false);
});
