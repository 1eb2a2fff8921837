/*
 * Runs the hook against the real store and a faked request function that returns orders for one
 * year only. Moving that year forward between reloads shows that the default filter follows the
 * newest year with orders.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { FETCH_GLOBAL_CONFIG } from '@/core/configuration/globalConfig';
import { getToday } from '@/core/days';
import { getRequest } from '@/core/http/requests';
import { store } from '@/core/store/store';
import { useOrderHistory } from './useOrderHistory';

jest.mock('@/core/http/requests', () => ({ getRequest: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('the history opens with the newest year that has orders, and switches to a newer one with its first order', async () => {
  // Must come before renderHook, because the hook keeps the value of this flag from its first
  // render.
  store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload: { orderHistoryV3: true } });
  const thisYear = getToday().slice(0, 4);
  const [lastYear, nextYear] = [-1, 1].map((apart) => String(Number(thisYear) + apart));
  // The fake reads this variable at each call, so assigning it in the loop below changes the later
  // replies.
  let busyYear = lastYear!;
  jest.mocked(getRequest).mockImplementation(async (_url, query) => ({
    orders: JSON.stringify(query).includes(`${busyYear}0101`) ? [{ orderId: '1', orderPriceInfo: {} }] : [],
    profileOrderYearsList: [busyYear, '2019'],
  }));

  const { result } = renderHook(() => useOrderHistory(() => {}), { wrapper });
  await waitFor(() => expect(result.current.orders).toHaveLength(1));
  expect(result.current).toMatchObject({ isBusy: false, filter: { period: lastYear } });
  // The first request finds this year empty, and the second loads last year.
  expect(getRequest).toHaveBeenCalledTimes(2);

  // Late on New Year's Eve, a new order may already have a date in the next year.
  for (busyYear of [thisYear, nextYear!]) {
    await act(() => result.current.updateDetails());
    expect(result.current).toMatchObject({ isBusy: false, filter: { period: busyYear } });
  }
});
