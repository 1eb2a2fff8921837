/*
 * Tests the hook that refreshes the configuration when the app returns from the background. The
 * app's state and the clock are simulated, and the test counts dispatched actions instead of
 * sending requests.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import type { AppStateStatus } from '@/platform/app-state/types';
import { initialState } from './globalConfig';
import { useFetchGlobalConfigAfterBackgroundTimeout } from './refreshGlobalConfig';

/**
 * The hook's listener, caught by the mock below, so the test can act as the platform and report a
 * new state.
 */
let tell: (state: AppStateStatus) => void;
jest.mock('@/platform/app-state', () => ({
  getAppState: () => 'active',
  addAppStateListener: (listener: typeof tell) => {
    tell = listener;
    return () => {};
  },
}));

test('the app asks anew when it comes back after the time that the server sets', () => {
  const store = createStore(() => ({
    globalConfig: { ...initialState, globalConfigsExpireAfterMinutes: 45 },
  }));
  // The mock swallows the action. This plain store has no thunk middleware and would throw on a
  // function.
  const dispatch = jest.spyOn(store, 'dispatch').mockImplementation();
  renderHook(useFetchGlobalConfigAfterBackgroundTimeout, {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  const countRefreshesAfter = (minutes: number) => {
    dispatch.mockClear();
    act(() => tell('background'));
    // Moves only the clock and runs no timers, so the hook must compare times itself.
    jest.setSystemTime(Date.now() + minutes * 60_000);
    act(() => tell('active'));
    return dispatch.mock.calls.length;
  };

  // Exactly 45 minutes is enough and 44 is not. The first two absences make 50 minutes together
  // but cause no refresh, so each absence counts by itself.
  expect([20, 30, 45, 44, 60].map(countRefreshesAfter)).toEqual([0, 0, 1, 0, 1]);
});
