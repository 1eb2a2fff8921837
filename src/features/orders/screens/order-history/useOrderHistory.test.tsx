import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { FETCH_GLOBAL_CONFIG } from '@/core/configuration/globalConfig';
import { getToday } from '@/core/days';
import { getRequest } from '@/core/http/requests';
import { store } from '@/core/store/store';
import { useOrderHistory } from './useOrderHistory';

jest.mock('@/core/http/requests', () => ({ getRequest: jest.fn() }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('in a year without orders, the history opens on the last one that has some', async () => {
  store.dispatch({ type: FETCH_GLOBAL_CONFIG, payload: { orderHistoryV3: true } });
  const lastYear = String(Number(getToday().slice(0, 4)) - 1);
  jest.mocked(getRequest).mockImplementation(async (_url, query) => ({
    orders: JSON.stringify(query).includes(`${lastYear}0101`) ? [{ orderId: '1', orderPriceInfo: {} }] : [],
    profileOrderYearsList: [lastYear, '2019'],
  }));

  const { result } = renderHook(() => useOrderHistory(() => {}), { wrapper });
  await waitFor(() => expect(result.current.orders).toHaveLength(1));
  expect(result.current).toMatchObject({ isBusy: false, choice: { period: lastYear } });
  expect(getRequest).toHaveBeenCalledTimes(2);
});
